import X from 'lucide-react-native/icons/x';
import { useEffect } from 'react';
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
  /** The person is who they say; this closes the sheet as well. */
  handleOnPressConfirm: () => void;
  handleOnPressCancel: () => void;
  title: string;
  titleAccessibilityLabel?: string;
  titleAccessibilityHint?: string;
  /** Takes over after a failed check, and leads to the screen that "Esqueci a senha" names. */
  handleValidationError?: (screen?: 'onboarding/recover-password') => void;
  /** Offers "Esqueci a senha" in place of the ways to close the sheet. */
  hideCloseButton?: boolean;
  /** The back key leaves the sheet open. */
  backLockButton?: boolean;
}

/**
 * Stands before what needs more than an open session: asks for the device's biometrics where they
 * are switched on, else for the app's password.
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

  useEffect(() => {
    if (isVisible) focus();
  }, [isVisible, focus]);

  return (
    <BottomSheet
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
