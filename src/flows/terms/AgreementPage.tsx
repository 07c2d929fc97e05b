import { useState } from 'react';
import { BusyButton } from '@/components/BusyButton';
import type { HeaderProps } from '@/components/Header';
import { Page } from '@/components/Page';
import { Agreement, endsWithChoice } from './Agreement';
import { TermsText, type TermsTextProps } from './TermsText';

interface AgreementPageProps extends TermsTextProps {
  header: HeaderProps;
  /** On the button that accepts. */
  label: string;
  /** A press on the text beside the box does nothing. */
  onlyBox?: boolean;
  onAccept: () => void;
  isAccepting: boolean;
}

/** Asks to read terms, and to tick a box before they can be accepted. */
export const AgreementPage = ({
  header,
  label,
  onlyBox,
  onAccept,
  isAccepting,
  ...text
}: AgreementPageProps) => {
  const [isAgreed, setIsAgreed] = useState(false);
  return (
    <Page
      header={header}
      contentStyle={endsWithChoice}
      footer={
        <BusyButton
          label={label}
          busyLabel="Carregando..."
          size="lg"
          fullWidth
          isBusy={isAccepting}
          disabled={!isAgreed}
          onPress={onAccept}
        />
      }
    >
      <TermsText {...text} />
      <Agreement onlyBox={onlyBox} isAgreed={isAgreed} onChange={setIsAgreed} />
    </Page>
  );
};
