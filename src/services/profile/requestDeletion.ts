import { cloudDocuments } from '@/platform/cloud-documents';
import { getItem } from '@/services/storage';
import { withTimeout } from '@/services/timing';

/** After this many milliseconds the request counts as failed, so that the person gets an answer. */
const PATIENCE = 30_000;

/** Asks the company to delete the signed-in person's data. Its employees handle each request. */
export const requestDeletion = () => withTimeout(request(), PATIENCE, 'The deletion request');

async function request() {
  const profile = await getItem('sso_profile_data');
  if (!profile) throw new Error('Nobody is known to be signed in');
  const { name = null, email = null } = JSON.parse(profile);
  await cloudDocuments.add('deleteRequests', {
    nome: name,
    email,
    dataSolicitacao: new Date().toISOString(),
  });
}
