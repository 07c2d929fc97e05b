import { useState } from 'react';
import { BusyButton } from '@/components/BusyButton';
import { TermsAndPoliciesIcon } from '@/components/icons';
import { Page } from '@/components/Page';
import { Agreement, endsWithChoice } from './Agreement';
import { terms } from './notices';
import { TermsTemplate } from './TermsTemplate';
import { type Notice, TermsText } from './TermsText';

interface FacialTermsFormProps {
  onBack: () => void;
  onAccept: () => void;
  isAccepting: boolean;
}

/** Asks for the acceptance of the terms on facial recognition. */
export const FacialTermsForm = ({ onBack, onAccept, isAccepting }: FacialTermsFormProps) => {
  const [isAgreed, setIsAgreed] = useState(false);
  const [notice, setNotice] = useState<Notice>('usage');
  const [isReading, setIsReading] = useState(false);

  const read = (wanted: Notice) => {
    setNotice(wanted);
    setIsReading(true);
  };

  return (
    <>
      <Page
        header={{
          title: 'Termos de uso',
          backButtonAccessibilityLabel: 'Voltar',
          backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
          onPressBack: onBack,
        }}
        contentStyle={endsWithChoice}
        footer={
          <BusyButton
            label="Avançar"
            busyLabel="Carregando..."
            size="lg"
            fullWidth
            isBusy={isAccepting}
            disabled={!isAgreed}
            onPress={onAccept}
          />
        }
      >
        <TermsText
          icon={<TermsAndPoliciesIcon />}
          title="Termos de uso e Política de Privacidade"
          text={
            'Estes documentos contém importantes\n informações e condições que se aplicam ao uso deste aplicativo.'
          }
          before="Leia atentamente os"
          after="e assinale o campo abaixo para confirmar."
          onRead={read}
        />
        <Agreement isAgreed={isAgreed} onChange={setIsAgreed} />
      </Page>
      <TermsTemplate
        visible={isReading}
        content={terms[notice].content}
        typeTerms={notice}
        onClose={() => setIsReading(false)}
      />
    </>
  );
};
