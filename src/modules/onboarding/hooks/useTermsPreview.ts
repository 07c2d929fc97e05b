/*
 * Logs the acceptance, posts a consent receipt and then creates the account. Refusals by the
 * creation arrive as the `createAccountError` state, and an effect turns them into warnings.
 */
import { useEffect, useEffectEvent } from 'react';
import { handleAcceptTerm, handleAcceptTermError, onAcceptTermPress } from '@/analytics';
import { postConsentReceipt } from '@/flows/consent';
import { settings } from '@/settings';
import { useStatus } from '@/status';
import { useExclusive } from '@/timing';
import type { RegisterData } from '../types';
import type { CreateAccountError } from './useAccountCreation';
import { useLoginEffects } from './useLoginEffects';

/** Accepts the terms with a consent receipt; only then is the account created. */
export function useTermsPreview(registerData: RegisterData) {
  const { handleCreateAccount, loading, createAccountError } = useLoginEffects();
  const { addWarning } = useStatus();

  // An effect event sees the latest addWarning without being a dependency, so a new addWarning
  // doesn't repeat old warnings. The checks are independent: a validation with both email and
  // phoneNumber gives two warnings, while a category without validation means the CPF.
  const tell = useEffectEvent(({ category, validation }: CreateAccountError) => {
    if (category && !validation) addWarning({ message: 'O CPF já está sendo usado!' });
    if (validation?.email) addWarning({ message: 'Email já está sendo usado!' });
    if (validation?.phoneNumber) {
      addWarning({ message: 'Este número de telefone já está sendo usado!' });
    }
  });
  useEffect(() => tell(createAccountError), [createAccountError]);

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
      // Returning here is what keeps an account from being created without a receipt.
      return handleAcceptTermError({ message: 'Erro ao salvar no banco de dados local', error });
    }
    // The creation tells of its own failures.
    await handleCreateAccount({ ...registerData, email }).catch(() => undefined);
  });

  return { accept, loading };
}
