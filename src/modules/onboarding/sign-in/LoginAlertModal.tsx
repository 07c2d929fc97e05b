/*
 * Offers two ways on when one attempt is left: recover the password or try again. Both answers are
 * reported and close the dialog through `onClose`; its visibility belongs to the parent.
 */
import { useEffect } from 'react';
import { Dialog } from '@/components/Dialog';
import { useAccessibilityFocus } from '@/components/Header';
import { AttentionIcon } from '@/components/icons';
import { ModalContentRebrading } from '@/components/ModalContentRebrading';
import { useNavigation } from '@/services/navigation';
import {
  secondAttemptWarningAnswered,
  secondAttemptWarningShown,
  sentToRecovery,
} from './loginEvents';

interface LoginAlertModalProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Warns after the second wrong password that the third blocks the account. */
export const LoginAlertModal = ({ isVisible, onClose }: LoginAlertModalProps) => {
  // The ref goes to the title and `focusTitle` runs when the dialog is shown, so that screen
  // readers start at the warning.
  const [title, focusTitle] = useAccessibilityFocus();
  const { navigate } = useNavigation();

  // Depends on `isVisible` alone, so each opening is reported once and other renders report
  // nothing.
  useEffect(() => {
    if (isVisible) secondAttemptWarningShown();
  }, [isVisible]);

  const recoverPassword = () => {
    secondAttemptWarningAnswered('recuperar_senha');
    navigate('onboarding/recover-password');
    sentToRecovery();
    // The login stays mounted below the recovery screen, so without this the warning would still
    // be open on return.
    onClose();
  };

  const tryAgain = () => {
    secondAttemptWarningAnswered('tentar_novamente');
    onClose();
  };

  return (
    <Dialog slidesIn isVisible={isVisible} onShow={focusTitle}>
      <ModalContentRebrading
        attention
        customIcon={<AttentionIcon />}
        focusRef={title}
        title="Evite o bloqueio da sua conta"
        description="Você ainda pode tentar mais uma vez, mas recuperar sua senha agora evita o bloqueio"
        buttons={[
          { label: 'Recuperar senha', variant: 'primary', onPress: recoverPassword },
          { label: 'Tentar novamente', variant: 'terciary', onPress: tryAgain },
        ]}
      />
    </Dialog>
  );
};
