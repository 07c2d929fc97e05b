import { cloudDocuments } from '@/platform/cloud-documents';
import { simulatedDevice } from '@/platform/simulated-device';

test('a document that was added offline waits for a connection', async () => {
  simulatedDevice.change({ online: false });
  const adding = cloudDocuments.add('deleteRequests', { nome: 'Ana' });
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(simulatedDevice.reports).toEqual([]);

  simulatedDevice.change({ permissions: 'deny' });
  simulatedDevice.change({ online: true });
  await adding;
  const document = { collection: 'deleteRequests', document: { nome: 'Ana' } };
  expect(simulatedDevice.reports).toEqual([{ kind: 'document', ...document }]);
});
