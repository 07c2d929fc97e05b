/*
 * Draws the password form from rules and state that its parent supplies. On each render the typed
 * values go through `getChangePasswordValidations`, and that one result drives the field errors,
 * the list of rules and the submit button. Submitting passes all three values to `changePassword`.
 * The only rule added here is the length limit of the new password.
 */
import { Form } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { TheButton } from '@/components/TheButton';
import { passwordRules, type useProfileEffects } from '@/flows/account-edits';
import { tooLongPassword } from '@/services/text';
import { FieldPassword } from '../components/FieldPassword';
import { TipRulesHelper } from '../components/TipRulesHelper';

type Values = { currentPassword: string; newPassword: string; confirmNewPassword: string };

/**
 * The types are taken from the hook, so a renamed or removed member of `useProfileEffects` shows
 * up here as a compile error.
 */
type EditPasswordProps = Pick<
  ReturnType<typeof useProfileEffects>,
  | 'getChangePasswordValidations'
  | 'changePassword'
  | 'isCurrentPasswordError'
  | 'removeErrorInCurrentPassword'
  | 'loading'
  | 'isInChangingPasswordProcess'
>;

/** Asks for the current and the new password, and shows the rules for the new password. */
export const EditPassword = ({
  getChangePasswordValidations,
  changePassword,
  isCurrentPasswordError,
  removeErrorInCurrentPassword,
  loading,
  isInChangingPasswordProcess,
}: EditPasswordProps) => {
  // Either flag shows the loading text and disables the button, which prevents a second press
  // during a change.
  const isBusy = loading || isInChangingPasswordProcess;
  return (
    <Form<Values>
      onSubmit={(values) => void changePassword(values)}
      render={({ handleSubmit, values, valid }) => {
        // The form has no `subscription`, so it renders again on each change and this result
        // follows the typing. The button needs both `enableSubmitButton` from here and the form's
        // own `valid`, because only the latter knows about `tooLongPassword`.
        const found = getChangePasswordValidations(values);
        // Used for the current password alone: its error appears only if `isCurrentPasswordError`
        // is set as well. Leaving that field calls `removeErrorInCurrentPassword`.
        const hasResults = found.showValidations;
        return (
          <View style={styles.form}>
            <View style={styles.current}>
              <FieldPassword
                name="currentPassword"
                label="Senha atual"
                autocomplete="password"
                displayError={isCurrentPasswordError && hasResults}
                onBlur={removeErrorInCurrentPassword}
              />
            </View>
            <FieldPassword
              name="newPassword"
              validate={tooLongPassword}
              label="Nova senha"
              autocomplete="password-new"
              displayError={
                found.uppercaseLetterValidationError ||
                found.lengthValidationError ||
                found.numberValidationError
              }
            />
            <FieldPassword
              name="confirmNewPassword"
              label="Repita a senha"
              autocomplete="password-new"
              displayError={found.equalsPasswordValidationError}
            />
            <View style={styles.rules}>
              {passwordRules(found).map((rule) => (
                <TipRulesHelper key={rule.label} {...rule} />
              ))}
            </View>
            <TheButton
              color="primary"
              size="large"
              fullWidth
              loading={isBusy}
              disabled={!found.enableSubmitButton || !valid || isBusy}
              onPress={() => void handleSubmit()}
            >
              {isBusy ? 'CARREGANDO...' : 'ALTERAR SENHA'}
            </TheButton>
          </View>
        );
      }}
    />
  );
};

const styles = StyleSheet.create({
  form: { gap: 16 },
  current: { marginBottom: 16 },
  rules: { gap: 8 },
});
