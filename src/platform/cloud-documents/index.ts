/*
 * Fails before sending anything when the simulated device is offline; otherwise the sandbox gets
 * the document if its address is set, or else a report does.
 */
import { simulatedDevice } from '@/platform/simulated-device';
import { deviceSimulatorUrl } from '@/settings';
import { sandboxDocuments } from './sandboxDocuments';
import type { CloudDocuments } from './types';

export const cloudDocuments: CloudDocuments = {
  async add(collection, document) {
    if (!(await simulatedDevice.getState()).online) throw new Error('No connection');
    if (deviceSimulatorUrl) await sandboxDocuments.add(collection, document);
    else simulatedDevice.report('document', { collection, document });
  },
};
