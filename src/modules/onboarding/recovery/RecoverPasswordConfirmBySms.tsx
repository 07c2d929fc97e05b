/*
 * Takes a new password twice and sends it once the SMS rules are met. The two texts live in the
 * screen's state, from which the list of rules, the button and the request all read. A press
 * starts the captcha, and its callback sends the password with the e-mail and the token from the
 * route's params. The rules are worked out again on each render, so their marks follow the typing.
 */
import Check from 'lucide-react-native/icons/check';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageTitle } from '@/components/PageTitle';
import { usePasswordEye } from '@/components/PasswordToggle';
import {
  TextFieldCleanComponent,
  type TextFieldCleanProps,
} from '@/components/TextFieldCleanComponent';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { useRoute } from '@/services/navigation';
import { tooLongPassword } from '@/services/text';
import { theme } from '@/theme';
import { GuardedPage } from './GuardedPage';
import { isSmsPasswordRight, smsPasswordRules } from './smsPasswordRules';
import { useRecaptcha } from './useRecaptcha';
import { useRecoverPassword } from './useRecoverPassword';

/** Sets a new password, with the token that the service has given for the code from the SMS. */
export const RecoverPasswordConfirmBySms = () => {
  // The defaults stand in for undefined, whether the whole params or just one of the two values is
  // absent.
  const { email = '', token = '' } =
    useRoute<'onboarding/recover-password-confirm-by-sms'>().params ?? {};
  const { loading, handleResetPasswordWithLoading } = useRecoverPassword();
  // Also checked by `tooLongPassword`, whose result appears as the error of the first field.
  const [password, setPassword] = useState('');
  // Serves the comparison on this screen and isn't part of the request.
  const [confirmation, setConfirmation] = useState('');
  // The request takes `password` alone, since the button has already required `isSmsPasswordRight`
  // to accept both texts.
  const captcha = useRecaptcha(
    () => void handleResetPasswordWithLoading({ variables: { email, token, password } }),
  );
  // Joins the captcha's and the request's loading, so the button stays locked with its waiting
  // label through both.
  const isBusy = captcha.loading || loading;
  return (
    <GuardedPage
      captcha={captcha.widget}
      buttonWidth="90%"
      buttons={
        <TheButton
          color="primary"
          size="large"
          disabled={isBusy || !isSmsPasswordRight(password, confirmation)}
          onPress={captcha.handleGetRecaptchaToken}
        >
          {isBusy ? 'ALTERANDO A SENHA...' : 'ALTERAR SENHA'}
        </TheButton>
      }
    >
      <View style={styles.content}>
        <PageTitle label="Altere a sua senha" back />
        <View style={styles.form}>
          <PasswordField
            label="Nova senha"
            testID="reset-password-newPass"
            value={password}
            onChange={setPassword}
            error={tooLongPassword(password)}
          />
          <PasswordField
            label="Repita a senha"
            testID="reset-password-newPass2"
            value={confirmation}
            onChange={setConfirmation}
          />
          {smsPasswordRules.map(({ text, isMet }) => (
            <Rule key={text} text={text} isMet={isMet(password, confirmation)} />
          ))}
        </View>
      </View>
    </GuardedPage>
  );
};

/**
 * Declared outside the screen so that it stays the same component between renders. If it were
 * created inside, every keystroke would mount a new field and the focus would be lost. The order
 * of the props matters: the fixed ones come after `field` and override it, and those from `eye`
 * come last and override both.
 */
const PasswordField = ({ label, ...field }: TextFieldCleanProps & { label: string }) => {
  // Called once in each field, so whatever state the hook keeps for itself belongs to that field
  // and isn't shared with the other.
  const eye = usePasswordEye();
  return (
    <TextFieldCleanComponent
      {...field}
      variant="outlined"
      label={label}
      accessibilityLabel={label}
      autoCapitalize="none"
      autoCorrect={false}
      autocomplete="off"
      {...eye}
    />
  );
};

/**
 * Shows a check in the primary colour for a met rule and a small grey square for an unmet one. It
 * holds no state, so the caller's `isMet` decides everything.
 */
const Rule = ({ text, isMet }: { text: string; isMet: boolean }) => (
  <View style={styles.rule}>
    <View style={styles.mark}>
      {isMet ? (
        <Check size={14} color={theme.palette.primary.main} />
      ) : (
        <View style={styles.square} />
      )}
    </View>
    <TheText variant="body2" color={isMet ? 'primary' : undefined}>
      {text}
    </TheText>
  </View>
);

/**
 * `mark` is as wide as the check, 14, though the square is only 8 wide. The texts therefore line
 * up and don't shift when a rule becomes met.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 17.5 },
  form: { gap: 12 },
  rule: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  mark: { width: 14, alignItems: 'center' },
  square: { width: 8, height: 8, backgroundColor: theme.palette.grey.main },
});
