import X from 'lucide-react-native/icons/x';
import { DocumentIcon, IconTile } from '@/components/icons';
import { theme } from '@/theme';
import { AgreementPage } from './AgreementPage';

interface TermsOfUseFormProps {
  onClose: () => void;
  /** Opens the viewer, which takes this type. */
  onRead: (type: 'use' | 'privacyPolicy') => void;
  onAccept: () => void;
  isAccepting: boolean;
}

/** Asks for the acceptance of the new interface's terms. */
export const TermsOfUseForm = ({ onClose, onRead, onAccept, isAccepting }: TermsOfUseFormProps) => {
  return (
    <AgreementPage
      header={{
        title: 'Termos de uso',
        titleAccessibilityLabel: 'Termos de uso',
        titleAccessibilityHint: 'Tela de Termos de uso',
        customIcon: <X size={24} color={theme.v2.palette.neutral[900]} />,
        backButtonAccessibilityLabel: 'Sair',
        backButtonAccessibilityHint: 'Botão de voltar para tela inicial do app',
        onPressBack: onClose,
      }}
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
      label="Aceitar"
      onlyBox
      isAccepting={isAccepting}
      onAccept={onAccept}
    />
  );
};
