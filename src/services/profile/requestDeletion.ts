import { cloudDocuments } from '@/platform/cloud-documents';
import { inSession } from '@/services/session-reset';
import { withTimeout } from '@/services/timing';
import { readStoredProfile } from './storedProfile';

/** After this many milliseconds the request counts as failed, so that the person gets an answer. */
const PATIENCE = 30_000;

/** Asks the company to delete the signed-in person's data. Its employees handle each request. */
export async function requestDeletion(): Promise<void> {
  const { id, name = null, email = null } = await readStoredProfile();
  if (!id) throw new Error('Nobody is known to be signed in');
  const dataSolicitacao = new Date().toISOString();
  const sending = cloudDocuments.add('deleteRequests', { nome: name, email, dataSolicitacao });
  await inSession(withTimeout(sending, PATIENCE, 'The deletion request'));
}
