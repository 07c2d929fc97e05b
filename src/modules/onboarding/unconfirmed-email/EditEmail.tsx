/*
 * Renders the two fields and a submit button that works outside the form's own submission.
 * `validate` decides whether the form is valid, the button's handler reads the values when
 * pressed, and the result goes to the parent through `onSubmit`. A wrong password comes back as a
 * flag, which recolours the password placeholder.
 */
import { useEffect, useState } from 'react';
import { Form } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { IsolateReRenderButton, type Submission } from '@/components/EditForm';
import { FormField } from '@/components/FormField';
import { usePasswordEye } from '@/components/PasswordToggle';
import { SafeAreaBottom } from '@/components/Screen';
import { useBeneficiaryService } from '@/services/beneficiary';
import { isValidEmail, trimEmail } from '@/services/text';
import { theme } from '@/theme';

type EmailValues = { newEmail: string; password: string };

interface EditEmailProps {
  /** Called with the values and, if `oldEmail` is given, with the old address. */
  onSubmit?: (submission: Submission<EmailValues>) => void;
  loading?: boolean;
  /**
   * Turning true colours the placeholder of the password field; the form shows no message for it.
   */
  isCurrentPasswordError?: boolean;
  /** The address that was never confirmed. */
  oldEmail?: string;
}

/** Asks for a new e-mail address and for the account's password. */
export const EditEmail = ({
  onSubmit,
  loading = false,
  isCurrentPasswordError = false,
  oldEmail = '',
}: EditEmailProps) => {
  // The first address on record goes to the button as `defaultValue`. The optional chaining covers
  // a person who has not loaded or has no addresses.
  const [{ beneficiary }] = useBeneficiaryService();
  const eye = usePasswordEye();
  const [passwordColor, setPasswordColor] = useState(CALM);

  // Runs when the flag changes and not in each render, so a later reset to `CALM` by the button is
  // not undone while the flag stays true. The flag turning false does not reset the colour either.
  useEffect(() => {
    if (isCurrentPasswordError) setPasswordColor(ALARMED);
  }, [isCurrentPasswordError]);

  // The form's own `onSubmit` does nothing, since sending goes through the button. The
  // subscription leaves out `values`, so typing alone does not render the form again unless
  // validity or the dirty fields change.
  return (
    <Form<EmailValues>
      initialValues={EMPTY}
      validate={validate}
      onSubmit={() => undefined}
      subscription={{ valid: true, dirtyFields: true }}
      render={({ form, valid, dirtyFields }) => (
        <View style={styles.form}>
          <View style={styles.fields}>
            <FormField
              name="newEmail"
              label="Endereço de e-mail novo"
              mask={trimEmail}
              keyboardType="email-address"
              autocomplete="email"
              autoCapitalize="none"
              autoCorrect={false}
              spellCheck={false}
              maxLength={256}
            />
            <FormField
              name="password"
              label="Senha"
              {...eye}
              autocomplete="password"
              maxLength={30}
              placeholderFontColor={passwordColor}
            />
          </View>
          <SafeAreaBottom minBottom={24} style={styles.button}>
            <IsolateReRenderButton
              control={form}
              name="newEmail"
              buttonText="EMAIL"
              defaultValue={beneficiary.person?.emails?.[0]?.email ?? ''}
              handleSubmit={(submit) => () => {
                // The values are not subscribed to, so they are read from the form at the moment
                // of the press. Validity is checked again from the same snapshot, which keeps the
                // check and the values in step.
                const { valid: isValid, values } = form.getState();
                if (isValid) submit(values);
              }}
              onSubmit={(submission) => onSubmit?.(submission)}
              isFormValid={valid}
              FormDirtyFields={dirtyFields}
              changePlaceHolderColor={() => setPasswordColor(CALM)}
              oldEmail={oldEmail}
              loading={loading}
              testID="EditEmail-button"
            />
          </SafeAreaBottom>
        </View>
      )}
    />
  );
};

const EMPTY: EmailValues = { newEmail: '', password: '' };
const REQUIRED = 'Campo obrigatório';

/**
 * Final Form takes `undefined` as no error, and one message is enough to make the form invalid. A
 * filled password with an empty address gives `REQUIRED` for `newEmail` and `undefined` for
 * `password`, so nothing is submitted. The empty check comes before the format check, so an
 * untouched field is called required and not malformed.
 */
function validate({ newEmail, password }: EmailValues) {
  return {
    newEmail: !newEmail ? REQUIRED : isValidEmail(newEmail) ? undefined : 'E-mail inválido',
    password: password ? undefined : REQUIRED,
  };
}

const { palette, v2 } = theme;

/**
 * The `string` annotation makes the colour state a plain string, so it accepts both colours.
 */
const CALM: string = palette.grey.dark;
const ALARMED: string = v2.palette.supportDanger[500];

const styles = StyleSheet.create({
  form: { flexGrow: 1, justifyContent: 'space-between', gap: 32 },
  fields: { gap: 16 },
  button: { paddingTop: 16 },
});
