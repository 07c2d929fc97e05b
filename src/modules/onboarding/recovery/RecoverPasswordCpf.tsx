/*
 * Looks up an account by the CPF typed into the form, after a captcha. The form gives back the
 * masked text, the button opens once `isCPFValid` accepts it, and the captcha's callback sends the
 * bare digits. The result comes back through `usePasswordRecovery`: an error is passed on to the
 * status service, and a blocked user gets a notice below the field.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageTitle } from '@/components/PageTitle';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { isCPFValid } from '@/services/brazil';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { digitsOf } from '@/services/text';
import { BlockedAccess } from './BlockedAccess';
import { GuardedPage } from './GuardedPage';
import { RecoverPasswordFormCpf } from './RecoverPasswordFormCpf';
import { usePasswordRecovery } from './usePasswordRecovery';
import { useRecaptcha } from './useRecaptcha';

/** Finds an account by its CPF. */
export const RecoverPasswordCpf = () => {
  const { navigate } = useNavigation();
  const { addApiError } = useStatus();
  // Holds the CPF with its mask, as the field shows it. It is an object because the form reads and
  // returns its values in that shape.
  const [formValues, onChangeFormValues] = useState({ cpf: '' });
  const { handleRecoverPasswordByCpfWithLoading, recoverError, isBlockedUser, loading } =
    usePasswordRecovery();
  const captcha = useRecaptcha(() => {
    // The mask is only for display, so it is taken off before the search: '123.456.789-09' becomes
    // '12345678909'.
    const identity = digitsOf(formValues.cpf);
    void handleRecoverPasswordByCpfWithLoading({ variables: { identity } });
  });

  // Reporting is a side effect, so it waits until after the render. It runs when `recoverError`
  // changes and not on every keystroke, provided that `addApiError` keeps its identity between
  // renders.
  useEffect(() => {
    if (recoverError) addApiError({ message: 'Falha na Autenticação' });
  }, [recoverError, addApiError]);

  // Either stage locks the button and shows 'ENVIANDO...', so one press leads to one search.
  const isBusy = captcha.loading || loading;
  return (
    <GuardedPage
      captcha={captcha.widget}
      buttonWidth="90%"
      buttons={
        <TheButton
          color="primary"
          size="large"
          accessibilityLabel="Localizar minha conta"
          disabled={isBusy || !isCPFValid(formValues.cpf)}
          onPress={captcha.handleGetRecaptchaToken}
        >
          {isBusy ? 'ENVIANDO...' : 'LOCALIZAR MINHA CONTA'}
        </TheButton>
      }
    >
      <View style={styles.content}>
        <PageTitle
          label="Esqueceu ou não tem acesso ao e-mail cadastrado?"
          back
          accessibilityLabel="Voltar"
          customizedBack={() => navigate('onboarding/recover-password')}
        />
        <TheText paragraph accessibilityLabel={INTRODUCTION}>
          {INTRODUCTION}
        </TheText>
        <RecoverPasswordFormCpf formValues={formValues} onChangeFormValues={onChangeFormValues} />
        {isBlockedUser && (
          <View style={styles.blocked}>
            <BlockedAccess />
          </View>
        )}
      </View>
    </GuardedPage>
  );
};

/**
 * A constant because the same sentence serves as the visible text and as its accessibility label.
 */
const INTRODUCTION = 'Iremos localizar sua conta. Para tanto pedimos que informe seu CPF.';

const styles = StyleSheet.create({
  content: { paddingHorizontal: '5%' },
  blocked: { width: '90%', alignSelf: 'center', marginTop: 16 },
});
