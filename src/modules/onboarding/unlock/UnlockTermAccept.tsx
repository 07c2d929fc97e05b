/*
 * Lets the person read the two documents, records the acceptance and then starts the check of the
 * face. Both steps run in a single exclusive action, so the page shows itself busy until the last
 * one has ended. What follows the check, a message or the next screen, is left to useUnlock.
 */
import { TermsAndPoliciesIcon } from '@/components/icons';
import { useOneTrustSendAgreements } from '@/flows/consent';
import { AgreementPage } from '@/flows/terms';
import { useExclusive } from '@/services/exclusive';
import { useNavigation, useRoute } from '@/services/navigation';
import { privacyPolicy } from '../terms/privacyPolicy';
import { termsOfUse } from '../terms/termsOfUse';
import { useUnlock } from './useUnlock';

/**
 * The keys have to match the notices that AgreementPage gives to onRead, which picks the content
 * by them.
 */
const terms = { usage: { content: termsOfUse }, privacy: { content: privacyPolicy } };

/** Asks the person to accept the terms, then checks the face to unblock the account. */
export const UnlockTermAccept = () => {
  const { navigate, isFocused } = useNavigation();
  const { document = '' } = useRoute<'onboarding/unlock-terms-accept'>().params ?? {};
  const { mutateAsync } = useOneTrustSendAgreements();
  const unlock = useUnlock();
  const [accept, isBusy] = useExclusive(async () => {
    // The acceptance has to be sent first: if this rejects, the line with the check of the face is
    // not reached.
    await mutateAsync({ identifier: document });
    // If the person has gone back meanwhile, no check of the face opens.
    if (isFocused()) await unlock(document);
  });
  return (
    <AgreementPage
      header={{ title: 'Termos de uso' }}
      icon={<TermsAndPoliciesIcon />}
      title="Termos de uso e Política de Privacidade"
      text="Estes documentos contém importantes informações e condições que se aplicam ao uso deste aplicativo."
      before="Leia atentamente os"
      after="e assinale o campo abaixo para confirmar."
      onRead={(notice) =>
        navigate('onboarding/terms-of-use-and-privacy', {
          agreementContent: terms[notice].content,
        })
      }
      label="Avançar"
      isAccepting={isBusy}
      onAccept={accept}
    />
  );
};
