import { deviceSimulatorUrl } from '@/settings';
import type { CloudDocuments } from './types';

/** Uses the sandbox in place of the cloud, in browsers and on phones in development. */
export const sandboxDocuments: CloudDocuments = {
  async add(collection, document) {
    const address = `${deviceSimulatorUrl}/documents/${encodeURIComponent(collection)}`;
    const answer = await fetch(address, { method: 'POST', body: JSON.stringify(document) });
    if (!answer.ok) throw new Error(`Document store answered ${answer.status}`);
  },
};
