/*
 * Fills `AgreementPage` with its texts and passes on what the user does. It has no reader of its
 * own: a pressed link is reported through `onRead`, and the caller shows the document.
 */
import X from 'lucide-react-native/icons/x';
import { DocumentIcon, IconTile } from '@/components/icons';
import { theme } from '@/theme';
import { AgreementPage } from './AgreementPage';

interface TermsOfUseFormProps {
  /**
   * Called by the cross in the header, which leaves without accepting.
   */
  onClose: () => void;
  /** Called with the document that the user wants to read. */
  onRead: (type: 'use' | 'privacyPolicy') => void;
  /**
   * Comes only after the box is ticked, since `AgreementPage` disables the button until then.
   */
  onAccept: () => void;
  isAccepting: boolean;
}

/** Asks the user to accept the terms of the new interface. */
export const TermsOfUseForm = ({ onClose, onRead, onAccept, isAccepting }: TermsOfUseFormProps) => {
  // The caller knows the documents by other names, so 'usage' becomes 'use' and 'privacy' becomes
  // 'privacyPolicy'. `busyLabel` repeats the label, which keeps the default 'Carregando...' from
  // appearing.
  return (
    <AgreementPage
      header={{
        title: 'Termos de uso',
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
      busyLabel="Aceitar"
      onlyBox
      isAccepting={isAccepting}
      onAccept={onAccept}
    />
  );
};
