/*
 * Joins the page that asks for agreement with a reader for the two notices. A link on the page
 * calls `read`, which picks the notice and opens the reader above the page. The page stays mounted
 * meanwhile, so a ticked box is still ticked after reading.
 */
import { useState } from 'react';
import { TermsAndPoliciesIcon } from '@/components/icons';
import { AgreementPage } from './AgreementPage';
import { terms } from './notices';
import { TermsTemplate } from './TermsTemplate';
import type { Notice } from './TermsText';

interface FacialTermsFormProps {
  onBack: () => void;
  onAccept: () => void;
  isAccepting: boolean;
}

/** Asks the user to accept the terms about facial recognition. */
export const FacialTermsForm = ({ onBack, onAccept, isAccepting }: FacialTermsFormProps) => {
  // Not reset on closing, so the text stays the same while the reader slides away. The first value
  // is never read by the user unasked, as `read` sets it before opening.
  const [notice, setNotice] = useState<Notice>('usage');
  const [isReading, setIsReading] = useState(false);

  // React applies both changes in one render, so the reader doesn't open with the notice of the
  // time before.
  const read = (wanted: Notice) => {
    setNotice(wanted);
    setIsReading(true);
  };

  return (
    <>
      <AgreementPage
        header={{
          title: 'Termos de uso',
          backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
          onPressBack: onBack,
        }}
        icon={<TermsAndPoliciesIcon />}
        title="Termos de uso e Política de Privacidade"
        text={
          'Estes documentos contém importantes\n informações e condições que se aplicam ao uso deste aplicativo.'
        }
        before="Leia atentamente os"
        after="e assinale o campo abaixo para confirmar."
        onRead={read}
        label="Avançar"
        isAccepting={isAccepting}
        onAccept={onAccept}
      />
      <TermsTemplate
        visible={isReading}
        content={terms[notice].content}
        typeTerms={notice}
        onClose={() => setIsReading(false)}
      />
    </>
  );
};
