import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { Header, useAccessibilityFocus } from '@/components/Header';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { useBackKeyLock } from './useBackKeyLock';
import { usePasswordValidation } from './usePasswordValidation';
import { ValidatePasswordForm } from './ValidatePasswordForm';

const { palette, space } = theme.v2;

export interface PasswordValidationProps {
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  /** Called after a successful check. It also has to close the sheet. */
  handleOnPressConfirm: () => void;
  handleOnPressCancel: () => void;
  title: string;
  titleAccessibilityLabel?: string;
  titleAccessibilityHint?: string;
  /** Called after a failed check. "Esqueci a senha" calls it with the screen to open. */
  handleValidationError?: (screen?: 'onboarding/recover-password') => void;
  /** Shows "Esqueci a senha" in place of the buttons that close the sheet. */
  hideCloseButton?: boolean;
  /** Whether Android's back key leaves the sheet open. */
  backLockButton?: boolean;
}

/**
 * Checks who is holding the phone, before something that needs more than an open session. Asks for the
 * phone's biometrics if they are switched on, otherwise for the app's password.
 */
export const BottomSheetPasswordValidation = ({
  isVisible,
  setIsVisible,
  title,
  titleAccessibilityLabel = title,
  titleAccessibilityHint,
  hideCloseButton = false,
  backLockButton = false,
  ...callers
}: PasswordValidationProps) => {
  const { validate, isChecking } = usePasswordValidation({ isVisible, setIsVisible, ...callers });
  const [instruction, focus] = useAccessibilityFocus();
  useBackKeyLock(isVisible && backLockButton);

  return (
    <BottomSheet
      focus={focus}
      show={isVisible}
      onClose={() => setIsVisible(false)}
      disablePadding
      customBehavior
      customBorderTopRadius={32}
      header={
        <Header
          title={title}
          titleAccessibilityLabel={titleAccessibilityLabel}
          titleAccessibilityHint={titleAccessibilityHint}
          customIcon={<X size={24} color={palette.neutral[900]} />}
          showLeftButton={!hideCloseButton}
          backButtonAccessibilityLabel="Fechar"
          backButtonAccessibilityHint="Fechar"
          onPressBack={callers.handleOnPressCancel}
        />
      }
    >
      <View style={styles.content}>
        <VornaText
          ref={instruction}
          accessibilityLabel="Digite a senha do aplicativo"
          accessibilityHint="Digite a senha do aplicativo e aperte em confirmar continuar"
        >
          Digite a senha do aplicativo
        </VornaText>
        <ValidatePasswordForm
          handleOnSubmit={validate}
          handleOnPressCancel={callers.handleOnPressCancel}
          handleValidationError={callers.handleValidationError}
          loading={isChecking}
          hideCloseButton={hideCloseButton}
        />
      </View>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({ content: { width: '100%', padding: space.lg, gap: space.md } });
