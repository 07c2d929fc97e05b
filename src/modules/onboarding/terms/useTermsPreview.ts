/*
 * Provides the accept action for the terms screen: it reports to analytics, posts the consent
 * receipt, then creates the account. Values that the account creation refuses come back through
 * the callback and are shown as one warning each.
 */
import { postConsentReceipt } from '@/flows/consent';
import type { RegisterData } from '@/routes';
import { handleAcceptTerm, handleAcceptTermError, onAcceptTermPress } from '@/services/analytics';
import { useExclusive } from '@/services/exclusive';
import { useStatus } from '@/services/status';
import { settings } from '@/settings';
import { refusalsOf, useAccountCreation } from '../registration/useAccountCreation';

/** Sends the consent to the terms. Creates the account only after that. */
export function useTermsPreview(registerData: RegisterData) {
  const { addWarning } = useStatus();
  const { handleCreateAccount, loading } = useAccountCreation((refusal) => {
    for (const message of refusalsOf(refusal)) addWarning({ message });
  });

  // `useExclusive` keeps a second press from starting another run. Its busy flag is not taken
  // here, so `loading` tells only of the account creation.
  const [accept] = useExclusive(async () => {
    const { email = '' } = registerData;
    onAcceptTermPress({ message: 'Usuário aceitou os termos' });
    handleAcceptTerm({ message: 'assinando o termo' });
    try {
      await postConsentReceipt({
        identifier: email,
        requestInformation: settings.ONE_TRUST_TOKEN,
        purposeId: settings.ONE_TRUST_ID,
      });
    } catch (error) {
      // Returning here is what stops a failed consent from reaching `handleCreateAccount`.
      return handleAcceptTermError({ message: 'Erro ao salvar no banco de dados local', error });
    }
    // `handleCreateAccount` shows its failures itself.
    await handleCreateAccount({ ...registerData, email }).catch(() => undefined);
  });

  return { accept, loading };
}
