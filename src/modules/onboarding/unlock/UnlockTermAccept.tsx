import { useState } from 'react';
import { BusyButton } from '@/components/BusyButton';
import { TermsAndPoliciesIcon } from '@/components/icons';
import { Page } from '@/components/Page';
import { useOneTrustSendAgreements } from '@/flows/consent';
import { Agreement, endsWithChoice, TermsText } from '@/flows/terms';
import { useNavigation, useRoute } from '@/services/navigation';
import { useExclusive } from '@/services/timing';
import { privacyPolicy } from '../terms/privacyPolicy';
import { termsOfUse } from '../terms/termsOfUse';
import { useUnlock } from './useUnlock';

const terms = { usage: { content: termsOfUse }, privacy: { content: privacyPolicy } };

/** Has the terms accepted before the face is checked that opens a blocked account again. */
export const UnlockTermAccept = () => {
  const { goBack, navigate } = useNavigation();
  const { document = '' } = useRoute<'onboarding/unlock-terms-accept'>().params ?? {};
  const [isAgreed, setIsAgreed] = useState(false);
  const { mutateAsync } = useOneTrustSendAgreements();
  const unlock = useUnlock();
  const [accept, isBusy] = useExclusive(async () => {
    await mutateAsync({ identifier: document });
    await unlock(document);
  });
  return (
    <Page
      header={{ title: 'Termos de uso', onPressBack: goBack }}
      contentStyle={endsWithChoice}
      footer={
        <BusyButton
          label="Avançar"
          busyLabel="Carregando..."
          size="lg"
          fullWidth
          isBusy={isBusy}
          disabled={!isAgreed}
          onPress={accept}
        />
      }
    >
      <TermsText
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
      />
      <Agreement isAgreed={isAgreed} onChange={setIsAgreed} />
    </Page>
  );
};
