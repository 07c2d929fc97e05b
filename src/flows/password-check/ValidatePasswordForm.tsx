/*
 * Draws the password field with its buttons and keeps the typed text in local state, while the
 * check itself is left to the caller. Typing goes through change, which also clears the shown
 * errors. The button and the keyboard's go key both end in submit, which hands the text to
 * handleOnSubmit. The caller reports a running check back through loading, and hideCloseButton
 * decides between the link for a forgotten password and the cancel button.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { BusyButton } from '@/components/BusyButton';
import { Button } from '@/components/Button';
import { usePasswordEye } from '@/components/PasswordToggle';
import { TextInputField } from '@/components/TextInputField';
import { VornaText } from '@/components/VornaText';
import { usePausedRecording } from '@/services/session-recording';
import { useStatus } from '@/services/status';
import { theme } from '@/theme';
import type { PasswordValidationProps } from './BottomSheetPasswordValidation';

const { font, palette, border, space } = theme.v2;

/**
 * Picked from the sheet's props, so a changed signature there reaches this form too. The import is
 * type-only and adds no import cycle at run time, although the sheet imports this form.
 */
interface ValidatePasswordFormProps
  extends Pick<
    PasswordValidationProps,
    'handleOnPressCancel' | 'handleValidationError' | 'hideCloseButton'
  > {
  handleOnSubmit: (values: { appPassword: string }) => void;
  loading: boolean;
}

export const ValidatePasswordForm = ({
  handleOnSubmit,
  handleOnPressCancel,
  handleValidationError,
  loading,
  hideCloseButton,
}: ValidatePasswordFormProps) => {
  // Nothing here empties the text after a failed check, so the person can correct it while the
  // form stays mounted.
  const [appPassword, setAppPassword] = useState('');
  const eye = usePasswordEye();
  const { removeErrors } = useStatus();
  usePausedRecording();
  const change = (text: string) => {
    setAppPassword(text);
    // The error about the last password would cover the buttons.
    removeErrors();
  };
  // The guard has to be here as well as on the button: the go key calls submit directly, and
  // during a check the button's disabled prop is false. An empty text, or a second press while
  // loading, therefore sends nothing.
  const submit = () => {
    if (appPassword && !loading) handleOnSubmit({ appPassword });
  };

  return (
    <View style={styles.form}>
      <TextInputField
        input={{ value: appPassword }}
        onChange={change}
        accessibilityLabel="Senha do aplicativo"
        placeholder="Digite sua senha"
        placeholderTextColor={palette.neutral[600]}
        autocomplete="password"
        {...eye}
        maxLength={30}
        returnKeyType="go"
        onSubmitEditing={submit}
        textColor={palette.neutral[900]}
        outlineColor={palette.neutral[600]}
        activeOutlineColor={palette.primaryVorna.key}
        outlineStyle={styles.outline}
        contentStyle={styles.text}
        style={styles.field}
      />
      {hideCloseButton && (
        <Pressable
          accessibilityRole="link"
          accessibilityLabel="Esqueci a senha"
          onPress={() => handleValidationError?.('onboarding/recover-password')}
          style={({ pressed }) => [styles.forgotten, pressed && styles.pressed]}
        >
          <VornaText style={styles.link}>Esqueci a senha</VornaText>
        </Pressable>
      )}
      <View style={styles.buttons}>
        <BusyButton
          label="Próximo"
          busyLabel="Carregando"
          size="lg"
          fullWidth
          isBusy={loading}
          disabled={!appPassword && !loading}
          onPress={submit}
        />
        {!hideCloseButton && (
          <Button
            label="Cancelar"
            variant="terciary"
            size="lg"
            fullWidth
            onPress={handleOnPressCancel}
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  form: { width: '100%', gap: space.md },
  field: { height: 48 },
  text: { fontFamily: font.family.regular },
  outline: { borderRadius: border.radius.xs },
  forgotten: { alignSelf: 'flex-start', minHeight: 48, justifyContent: 'center' },
  link: { color: palette.supportInfo[700], textDecorationLine: 'underline' },
  pressed: { opacity: 0.72 },
  buttons: { gap: space.xs, marginTop: space.xs },
});
