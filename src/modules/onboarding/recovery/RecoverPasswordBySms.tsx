/*
 * Checks the code from the SMS, or asks for a new one, behind a single captcha. Both the main
 * button and the resend link start that captcha, and the ref `wantsNewCode` tells its callback
 * which of the two requests to make. The phone number and the user id come from the route or,
 * failing that, from what `useRecoverPassword` remembers. While the captcha or a request runs, a
 * loading sign takes the place of the form.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/Loading';
import { PageTitle } from '@/components/PageTitle';
import { TextFieldCleanComponent } from '@/components/TextFieldCleanComponent';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { useRoute } from '@/services/navigation';
import { GuardedPage } from './GuardedPage';
import { TextLink } from './TextLink';
import { useRecaptcha } from './useRecaptcha';
import { useRecoverPassword } from './useRecoverPassword';

/**
 * Exactly six digits from start to end. '123456' passes, while '12345' and '12345a' don't, and the
 * button stays disabled for them.
 */
const CODE = /^\d{6}$/;

/** Asks for the code from the SMS, and can send a new code. */
export const RecoverPasswordBySms = () => {
  // The default covers a route without params, so that the reads of `params` below don't throw.
  const { params = {} } = useRoute<'onboarding/recover-password-confirm-sms'>();
  const {
    loading,
    objectToReturn,
    setobjectToReturn,
    handleGenerateTokenSmsWithLoading,
    handleValidateTokenSmsWithLoading,
  } = useRecoverPassword();
  // Held here and not in the field, because the form is unmounted while busy. The typed code is
  // therefore still there when the form comes back.
  const [token, setToken] = useState('');
  /** Whether the person has asked for a new code. Stays true after a failed captcha, until a code is sent. */
  const wantsNewCode = useRef(false);
  // The route's value wins, and the remembered one is used only if the route has null or
  // undefined.
  const mobileNumber = params.mobileNumber ?? objectToReturn.current.mobileNumber;
  // `Number` turns a text such as '17' into 17, so both requests get the id as a number.
  const userId = Number(params.userId ?? objectToReturn.current.userId);

  const captcha = useRecaptcha(() => {
    // A ref is read here instead of state, since a change to it is visible at once and doesn't
    // wait for a render.
    if (!wantsNewCode.current) {
      const variables = { mobileNumber, userId, verificationCode: Number(token) };
      return void handleValidateTokenSmsWithLoading({ variables });
    }
    // Cleared before the request goes out, so that the next captcha leads to the check of the code
    // again and not to another SMS.
    wantsNewCode.current = false;
    // Remembers the number and the id that this request uses, in the same place that serves as
    // fallback above.
    setobjectToReturn({ mobileNumber, userId });
    void handleGenerateTokenSmsWithLoading({ variables: { mobileNumber, userId } });
  });

  const isBusy = captcha.loading || loading;
  return (
    <GuardedPage
      captcha={captcha.widget}
      buttonWidth="90%"
      buttons={
        <TheButton
          color="primary"
          size="large"
          disabled={isBusy || !CODE.test(token)}
          onPress={captcha.handleGetRecaptchaToken}
        >
          {isBusy ? 'CARREGANDO...' : 'CONTINUAR'}
        </TheButton>
      }
    >
      <View style={styles.content}>
        <PageTitle label="Recuperar senha" back />
        {isBusy ? (
          <View style={styles.loading}>
            <Loading />
          </View>
        ) : (
          <View style={styles.form}>
            <TheText variant="body1" weight="medium">
              {`Enviamos um código SMS para\n${mobileNumber}`}
            </TheText>
            <View testID="resetform-component">
              <TextFieldCleanComponent
                testID="reset-password-token"
                variant="outlined"
                label="Digite aqui o código de 6 digitos"
                accessibilityLabel="Digite aqui o código de 6 digitos"
                keyboardType="number-pad"
                maxLength={6}
                autoCorrect={false}
                value={token}
                onChange={setToken}
              />
            </View>
            <TextLink
              variant="body2"
              style={styles.link}
              action={() => {
                // Must be set before the captcha starts, because the captcha's callback reads it
                // to choose the request.
                wantsNewCode.current = true;
                void captcha.handleGetRecaptchaToken();
              }}
            >
              Reenviar código
            </TextLink>
          </View>
        )}
      </View>
    </GuardedPage>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 17.5 },
  form: { gap: 24 },
  link: { paddingVertical: 14 },
  loading: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
