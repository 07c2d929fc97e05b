/*
 * Shows a modal that offers a choice between recovering the password and trying again, and reports
 * both its appearance and the answer as events. The parent owns the visibility: both buttons end
 * in onClose, and the modal goes away once isVisible turns false. When it has appeared, the
 * accessibility focus moves to its title.
 */
import { useEffect } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useAccessibilityFocus } from '@/components/Header';
import { AttentionIcon } from '@/components/icons';
import { ModalContentRebrading } from '@/components/ModalContentRebrading';
import { ONBOARDING_SCREEN } from '@/routes';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import {
  secondAttemptWarningAnswered,
  secondAttemptWarningShown,
  sentToRecovery,
} from '../loginEvents';

export interface LoginAlertModalProps {
  isVisible: boolean;
  onClose: () => void;
}

/** After the second wrong password: one more blocks the account. */
export const LoginAlertModal = ({ isVisible, onClose }: LoginAlertModalProps) => {
  const [title, focusTitle] = useAccessibilityFocus();
  const { navigate } = useNavigation();

  // Depends on isVisible alone, so the event is sent once per opening and not on each render.
  // Closing sends nothing, and a second opening counts again.
  useEffect(() => {
    if (isVisible) secondAttemptWarningShown();
  }, [isVisible]);

  // The answer is reported before the navigation and the recovery event after it, so the events
  // keep the order in which things happen.
  const recoverPassword = () => {
    secondAttemptWarningAnswered('recuperar_senha');
    navigate(ONBOARDING_SCREEN.RECOVER_PASSWORD);
    sentToRecovery();
    onClose();
  };

  const tryAgain = () => {
    secondAttemptWarningAnswered('tentar_novamente');
    onClose();
  };

  return (
    <Modal
      visible={isVisible}
      transparent
      animationType="slide"
      statusBarTranslucent
      onShow={focusTitle}
    >
      <View style={styles.backdrop}>
        <View style={styles.card}>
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
        </View>
      </View>
    </Modal>
  );
};

/**
 * The card fills the width up to 420: on a screen 360 wide the padding leaves 360 - 2 * 24 = 312,
 * while on one 800 wide it stops at 420 and is centred.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: {
    width: '100%',
    maxWidth: 420,
    alignSelf: 'center',
    paddingVertical: 24,
    borderRadius: theme.v2.border.radius.md,
    backgroundColor: theme.v2.palette.neutral.white,
  },
});
