import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { BusyButton } from '@/components/BusyButton';
import { DocumentIcon, IconTile } from '@/components/icons';
import { Page } from '@/components/Page';
import { theme } from '@/theme';
import { Agreement, endsWithChoice } from './Agreement';
import { TermsText } from './TermsText';

interface TermsOfUseFormProps {
  onClose: () => void;
  /** Opens the viewer, which takes this type. */
  onRead: (type: 'use' | 'privacyPolicy') => void;
  onAccept: () => void;
  isAccepting: boolean;
}

/** Asks for the acceptance of the new interface's terms. */
export const TermsOfUseForm = ({ onClose, onRead, onAccept, isAccepting }: TermsOfUseFormProps) => {
  const [isAgreed, setIsAgreed] = useState(false);
  return (
    <Page
      header={{
        title: 'Termos de uso',
        titleAccessibilityLabel: 'Termos de uso',
        titleAccessibilityHint: 'Tela de Termos de uso',
        customIcon: <X size={24} color={theme.v2.palette.neutral[900]} />,
        backButtonAccessibilityLabel: 'Sair',
        backButtonAccessibilityHint: 'Botão de voltar para tela inicial do app',
        onPressBack: onClose,
      }}
      contentStyle={endsWithChoice}
      footer={
        <BusyButton
          label="Aceitar"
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
        icon={
          <IconTile size={144} radius={56} color={theme.v2.palette.primaryVorna[100]}>
            <DocumentIcon />
          </IconTile>
        }
        title="Termos de uso e Política de Privacidade Tavelmira Vorna"
        text="Com a chegada do Tavelmira Vorna estamos atualizando nossos termos de uso e política de privacidade."
        before="Para continuar usando o aplicativo, você precisa ler e aceitar nossos"
        after="."
        onRead={(notice) => onRead(notice === 'usage' ? 'use' : 'privacyPolicy')}
      />
      <Agreement onlyBox isAgreed={isAgreed} onChange={setIsAgreed} />
    </Page>
  );
};
