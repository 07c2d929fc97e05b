import { simulatedDevice } from '@/platform/simulated-device';
import { deviceSimulatorUrl } from '@/settings';
import type { CloudDocuments } from './types';

export type { CloudDocuments } from './types';

export const cloudDocuments: CloudDocuments = {
  async add(collection, document) {
    if (!deviceSimulatorUrl) {
      simulatedDevice.report('document', { collection, document });
      return;
    }
    const answer = await fetch(
      `${deviceSimulatorUrl}/documents/${encodeURIComponent(collection)}`,
      { method: 'POST', body: JSON.stringify(document) },
    );
    if (!answer.ok) throw new Error(`Document store answered ${answer.status}`);
  },
};
