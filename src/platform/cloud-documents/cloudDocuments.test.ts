/*
 * Adds a document offline, reconnects and waits 10 milliseconds, so that a delivery queued for
 * later would appear among the reports.
 */
import { cloudDocuments } from '@/platform/cloud-documents';
import { simulatedDevice } from '@/platform/simulated-device';

test('a document that could not be added does not arrive later', async () => {
  simulatedDevice.change({ online: false });
  await expect(cloudDocuments.add('deleteRequests', { nome: 'Ana' })).rejects.toThrow();
  simulatedDevice.change({ online: true });
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(simulatedDevice.reports).toEqual([]);
});
