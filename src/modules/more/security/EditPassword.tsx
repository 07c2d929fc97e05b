/*
 * Renders the form that replaces the current password with a new one, typed twice. The parent
 * supplies the rules, the request and its progress flags, and this form holds only what has been
 * typed. On each render the typed values go through `getChangePasswordValidations`, and that one
 * result decides the field errors, the rule list and whether the button is enabled. Pressing the
 * button runs `handleSubmit`, which hands the values to `changePassword`.
 */
import { Form } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { BusyButton } from '@/components/BusyButton';
import { FieldPassword } from '@/components/FieldText';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { passwordRules, type useProfileEffects } from '@/flows/account-edits';
import { TipRulesHelper } from '@/flows/cards';
import { usePausedRecording } from '@/services/session-recording';
import { tooLongPassword } from '@/services/text';
import { theme } from '@/theme';

/**
 * The keys have to equal the `name` of the three fields below, since React Final Form builds
 * `values` from those names.
 */
type Values = { currentPassword: string; newPassword: string; confirmNewPassword: string };

interface EditPasswordProps
  extends Pick<
    ReturnType<typeof useProfileEffects>,
    | 'getChangePasswordValidations'
    | 'changePassword'
    | 'isInChangingPasswordProcess'
    | 'loading'
    | 'isCurrentPasswordError'
    | 'removeErrorInCurrentPassword'
  > {
  labelButton?: string;
}

export const EditPassword = ({
  getChangePasswordValidations,
  changePassword,
  isInChangingPasswordProcess,
  loading,
  labelButton = 'Alterar senha',
  isCurrentPasswordError,
  removeErrorInCurrentPassword,
}: EditPasswordProps) => {
  // Called before anything is rendered, since the form shows passwords being typed.
  usePausedRecording();
  // `void` makes `onSubmit` return undefined, so React Final Form does not wait for the request.
  // The button therefore takes its busy state from `loading` and `isInChangingPasswordProcess`,
  // not from the form's own submitting state.
  return (
    <Form<Values>
      onSubmit={(values) => void changePassword(values)}
      render={({ handleSubmit, values, valid }) => {
        const found = getChangePasswordValidations(values);
        // Holds back the error of the current password: `isCurrentPasswordError` alone does not
        // mark the field until `showValidations` is true as well.
        const isFilled = found.showValidations;
        // One broken rule is enough to mark the new password. If only `numberValidationError` is
        // set, the field still shows an error, and the rule list under the fields gets the same
        // `found`.
        const isWeak =
          found.lengthValidationError ||
          found.uppercaseLetterValidationError ||
          found.numberValidationError;
        return (
          <Page
            header={{
              title: 'Trocar senha do app',
              titleAccessibilityHint: 'Tela para trocar senha do aplicativo',
              backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
            }}
            contentStyle={styles.content}
            footer={
              <BusyButton
                label={labelButton}
                busyLabel="Carregando..."
                isBusy={loading || isInChangingPasswordProcess}
                disabled={!found.enableSubmitButton || !valid}
                size="lg"
                fullWidth
                onPress={() => void handleSubmit()}
              />
            }
          >
            <FieldPassword
              name="currentPassword"
              customLabel="Senha atual"
              autocomplete="current-password"
              displayError={isFilled && isCurrentPasswordError}
              onBlur={removeErrorInCurrentPassword}
            />
            <FieldPassword
              name="newPassword"
              validate={tooLongPassword}
              customLabel="Nova senha"
              autocomplete="new-password"
              displayError={isWeak}
            />
            <FieldPassword
              name="confirmNewPassword"
              customLabel="Repita a senha"
              autocomplete="new-password"
              displayError={found.equalsPasswordValidationError}
            />
            <View style={styles.rules}>
              <VornaText kind="action">Use em sua senha:</VornaText>
              {passwordRules(found).map((rule) => (
                <TipRulesHelper key={rule.label} {...rule} />
              ))}
            </View>
          </Page>
        );
      }}
    />
  );
};

const { space } = theme.v2;

const styles = StyleSheet.create({
  content: { gap: space.lg },
  rules: { gap: space.xs },
});
