import { useState } from 'react';
import { BusyButton } from '@/components/BusyButton';
import type { HeaderProps } from '@/components/Header';
import { Page } from '@/components/Page';
import { Agreement, endsWithChoice } from './Agreement';
import { TermsText, type TermsTextProps } from './TermsText';

interface AgreementPageProps extends TermsTextProps {
  header: HeaderProps;
  /** The label of the button that accepts. */
  label: string;
  /** The label of the same button while the acceptance is sent. */
  busyLabel?: string;
  /** Only the box itself can be pressed, not its text. */
  onlyBox?: boolean;
  onAccept: () => void;
  isAccepting: boolean;
}

/** Asks the user to read terms and to tick a box before accepting them. */
export const AgreementPage = ({
  header,
  label,
  busyLabel = 'Carregando...',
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
          busyLabel={busyLabel}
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
