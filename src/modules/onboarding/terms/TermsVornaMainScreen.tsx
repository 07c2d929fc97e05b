/*
 * Wraps `TermsOfUseForm` for a registration: accepting stores a local mark, posts the consent
 * receipt and then creates the account, in that order. Refusals of the account become warnings,
 * and the screen goes back to where the data was entered.
 */
import { postConsentReceipt } from '@/flows/consent';
import { TermsOfUseForm } from '@/flows/terms';
import { handleAcceptTermError } from '@/services/analytics';
import { useExclusive } from '@/services/exclusive';
import { useNavigation, useRoute } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { setItem, TERMS_STORAGE_KEYS } from '@/services/storage';
import { settings } from '@/settings';
import { refusalsOf, useAccountCreation } from '../registration/useAccountCreation';

/** Asks the person to accept the terms, then creates the account from `registerData`. */
export const TermsVornaMainScreen = () => {
  const { registerData } = useRoute<'onboarding/terms-vorna-main'>().params ?? {};
  const { navigate, goBack, isFocused } = useNavigation();
  const { addWarning } = useStatus();
  const { handleCreateAccount } = useAccountCreation((refusal) => {
    const refusals = refusalsOf(refusal);
    for (const message of refusals) addWarning({ message });
    // The answer can arrive after the person has moved on. Without the focus check, `goBack` could
    // then close a different screen.
    if (refusals.length > 0 && isFocused()) goBack();
  });

  const [accept, isAccepting] = useExclusive(async () => {
    // The address identifies the consent receipt, so nothing is stored or sent without one.
    if (!registerData?.email) return;
    const { email } = registerData;
    // Not awaited and its failure is dropped, so a storage problem cannot hold up the consent.
    setItem(TERMS_STORAGE_KEYS.USER_TERMS, 'true').catch(() => undefined);
    try {
      await postConsentReceipt({
        identifier: email,
        requestInformation: settings.ONE_TRUST_TOKEN_VORNA,
        purposeId: settings.ONE_TRUST_FACIAL_PURPOSE_ID,
      });
    } catch (error) {
      return handleAcceptTermError({ message: 'Erro ao registrar o aceite dos termos', error });
    }
    // `handleCreateAccount` shows its failures itself.
    await handleCreateAccount({ ...registerData, email }).catch(() => undefined);
  });

  return (
    <TermsOfUseForm
      onClose={goBack}
      onRead={(type) => navigate('onboarding/terms-vorna-view', { type })}
      onAccept={accept}
      isAccepting={isAccepting}
    />
  );
};
