import { simulatedDevice } from '@/platform/simulated-device';
import { deviceSimulatorUrl } from '@/settings';
import type { CloudDocuments } from './types';

export type { CloudDocuments } from './types';

export const cloudDocuments: CloudDocuments = {
  async add(collection, document) {
    await connection();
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

async function connection(): Promise<void> {
  if ((await simulatedDevice.getState()).online) return;
  await new Promise<void>((resolve) => {
    const unsubscribe = simulatedDevice.subscribe(({ state }) => {
      if (!state?.online) return;
      unsubscribe();
      resolve();
    });
  });
}
