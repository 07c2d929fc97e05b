import { cloudDocuments } from '@/platform/cloud-documents';
import { useExclusive } from '@/services/exclusive';
import { inSession } from '@/services/session-reset';
import { useStatus } from '@/services/status';
import { withTimeout } from '@/services/timing';
import { readStoredProfile } from './storedProfile';

/** After this many milliseconds the request counts as failed, so that the person gets an answer. */
const PATIENCE = 30_000;

const FAILURE =
  'Ooops, houve um problema na solicitação de exclusão do seus dados. Por favor, tente novamente.';

/** Asks the company to delete the signed-in person's account. Its employees handle each request. */
export function useDeletionRequest(onSent: () => void) {
  const { addInfo, addError } = useStatus();
  const request = async () => {
    try {
      await sendRequest();
      onSent();
      addInfo({ message: 'Solicitação enviada' });
    } catch {
      addError({ message: FAILURE });
    }
  };
  return useExclusive(request, { lock: 'account-deletion' });
}

async function sendRequest(): Promise<void> {
  const { id, name = null, email = null } = await readStoredProfile();
  if (!id) throw new Error('Nobody is known to be signed in');
  const dataSolicitacao = new Date().toISOString();
  const sending = cloudDocuments.add('deleteRequests', { nome: name, email, dataSolicitacao });
  await inSession(withTimeout(sending, PATIENCE, 'The deletion request'));
}
