/*
 * Collects the login and password, and hands them to `handleSignIn` once both are filled in. The
 * result comes back through props: `signError` colours the hints and sets the message, while a new
 * `loginErrorCode` empties the password and moves the focus to it. The login text stays, so that
 * after a refusal only the password has to be typed again.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, type TextInput, View } from 'react-native';
import { BusyButton } from '@/components/BusyButton';
import { LabelledField } from '@/components/LabelledField';
import { usePasswordEye } from '@/components/PasswordToggle';
import { VornaText } from '@/components/VornaText';
import { useNavigation } from '@/services/navigation';
import type { LoginErrorCode } from '@/services/session';
import { LONGEST_PASSWORD } from '@/services/text';
import { theme } from '@/theme';
import { loginFormatDetected, loginTried, passwordForgotten } from './loginEvents';
import { NewCardLogin } from './NewCardLogin';

interface LoginFormProps {
  /** The error of the last sign-in. */
  signError?: string;
  /** Whether the last sign-in failed before the service had checked the password. */
  isUnjudged?: boolean;
  /** Whether a sheet covers the form. */
  isCovered?: boolean;
  /**
   * Returns nothing to wait for; progress comes back as `loading` and failure as `signError` and
   * `loginErrorCode`.
   */
  handleSignIn: (credentials: { user: string; password: string }) => void;
  loading: boolean;
  userSelectedForLogin?: string;
  loginErrorCode?: LoginErrorCode | null;
}

const REQUIRED = 'Campo obrigatório';
/**
 * Takes precedence over `REQUIRED` in the password field, so an emptied field still tells why the
 * sign-in failed.
 */
const REFUSED = 'Senha ou usuário incorreto';

export const LoginForm = ({
  signError,
  isUnjudged = false,
  isCovered = false,
  handleSignIn,
  loading,
  userSelectedForLogin = '',
  loginErrorCode,
}: LoginFormProps) => {
  // The prop is only the initial value; a later change doesn't reach the field. The login screen
  // remounts the form by its key to start afresh.
  const [user, setUser] = useState(userSelectedForLogin);
  const [password, setPassword] = useState('');
  /** An empty field shows an error only after the person has typed something into it. */
  const [typedInto, setTypedInto] = useState({ user: false, password: false });
  const eye = usePasswordEye();
  const passwordField = useRef<TextInput>(null);
  const { navigate } = useNavigation();
  // The text isn't trimmed, so a single space counts as filled in.
  const isComplete = user !== '' && password !== '';
  // An error that came before the password was checked must not call the password wrong, so
  // neither the message nor the red hints appear then.
  const isRefused = Boolean(signError) && !isUnjudged;
  const placeholderTextColor = isRefused ? palette.supportDanger[500] : palette.neutral[600];

  // Runs when `loginErrorCode` changes, not when `signError` does. A second refusal empties the
  // field again only if it brings a new object.
  useEffect(() => {
    if (!loginErrorCode) return;
    setPassword('');
    // The field was emptied by the code, not by the person, so it must not complain that it is
    // required.
    setTypedInto((fields) => ({ ...fields, password: false }));
  }, [loginErrorCode]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs after a refusal, not while people type
  useEffect(() => {
    // In a new login the first field is empty, and people would type their CPF into the hidden password.
    if (!loginErrorCode || isCovered || !user) return;
    // The warning about the last attempt opens a moment later, and takes the focus itself.
    const timer = setTimeout(() => passwordField.current?.focus(), 100);
    // If the warning opens within the 100 ms, `isCovered` changes and the pending focus is
    // cancelled. When the warning closes, the effect runs again and focuses the password.
    return () => clearTimeout(timer);
  }, [loginErrorCode, isCovered]);

  const submit = () => {
    // The keyboard's "go" key calls this too, whatever the state of the button. The button also
    // isn't disabled while loading, so this check keeps a second sign-in from starting.
    if (!isComplete || loading) return;
    loginTried(user);
    handleSignIn({ user, password });
  };

  const recoverPassword = () => {
    passwordForgotten();
    navigate('onboarding/recover-password');
  };

  return (
    <View style={styles.form}>
      <LabelledField
        label="E-mail ou CPF"
        placeholder="Digite seu e-mail ou CPF"
        value={user}
        onChange={(text) => {
          setUser(text);
          // Someone who types "a" and deletes it sees `REQUIRED`; someone who only passes through
          // the field doesn't.
          setTypedInto((fields) => ({ ...fields, user: true }));
        }}
        onBlur={() => loginFormatDetected(user)}
        error={typedInto.user && !user ? REQUIRED : undefined}
        autocomplete="email"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordField.current?.focus()}
        placeholderTextColor={placeholderTextColor}
      />
      <LabelledField
        ref={passwordField}
        label="Senha do aplicativo"
        placeholder="Digite sua senha"
        value={password}
        onChange={(text) => {
          setPassword(text);
          setTypedInto((fields) => ({ ...fields, password: true }));
        }}
        error={isRefused ? REFUSED : typedInto.password && !password ? REQUIRED : undefined}
        autocomplete="password"
        {...eye}
        maxLength={LONGEST_PASSWORD}
        returnKeyType="go"
        onSubmitEditing={submit}
        placeholderTextColor={placeholderTextColor}
      />
      {loginErrorCode?.attempt === '1' && <NewCardLogin />}

      <Pressable
        accessibilityRole="link"
        accessibilityLabel="Esqueci a senha"
        disabled={loading}
        onPress={recoverPassword}
        style={({ pressed }) => [styles.forgotten, pressed && styles.pressed]}
      >
        <VornaText kind="action" tone="link" style={styles.forgottenText}>
          Esqueci a senha
        </VornaText>
      </Pressable>

      <BusyButton
        label="Entrar"
        busyLabel="Conectando "
        accessibilityLabel="Entrar"
        accessibilityHint="Irá acessar a página principal do aplicativo"
        size="lg"
        fullWidth
        isBusy={loading}
        disabled={!isComplete && !loading}
        onPress={submit}
      />
    </View>
  );
};

/**
 * Read below the component but before its first render, since the whole module is evaluated by
 * then.
 */
const { palette } = theme.v2;

const styles = StyleSheet.create({
  form: { gap: 16, paddingHorizontal: 24 },
  forgotten: {
    alignSelf: 'flex-start',
    minHeight: 48,
    marginTop: -8,
    justifyContent: 'center',
  },
  forgottenText: { textDecorationLine: 'underline' },
  pressed: { opacity: 0.72 },
});
