/*
 * Completes the account: it joins the first step's name, CPF and phone number with the e-mail
 * address typed here and, where the company wants it, the enrolment number. One switch,
 * `enableEnrollmentInput`, decides the schema, the initial values, the visible field and the
 * submitted keys, so these four have to change together.
 */
import { useMemo, useRef } from 'react';
import { Form } from 'react-final-form';
import { StyleSheet, type TextInput, View } from 'react-native';
import { validationErrors } from '@/components/AsyncForm';
import { Button } from '@/components/Button';
import { FieldText } from '@/components/FieldText';
import type { RegisterData } from '@/routes';
import { trimEmail } from '@/services/text';
import type { NewAccount } from './useAccountCreation';
import { registerAccountStepTwoFormValidationSchema } from './validation';

interface RegisterAccountStepTwoFormProps {
  /**
   * Passed through to `onSubmit` without being shown or validated here.
   */
  firtStepRegistrationData: RegisterData;
  /** Whether the company asks for the enrolment number. */
  enableEnrollmentInput: boolean;
  /**
   * Holds back both the button and the keyboard's "go" key.
   */
  loading: boolean;
  onSubmit: (account: NewAccount) => void;
}

/**
 * `enrollment` is present only if the company asks for it.
 */
type Values = { email: string; enrollment?: string };

/** The form for the e-mail address and, if the company asks for it, the enrolment number. */
export const RegisterAccountStepTwoForm = ({
  firtStepRegistrationData: { name, cpf, phoneNumber },
  enableEnrollmentInput,
  loading,
  onSubmit,
}: RegisterAccountStepTwoFormProps) => {
  // Lets the "next" key of the enrolment field move on to the address.
  const email = useRef<TextInput>(null);
  // Builds the schema once per value of the switch, not at each render. With the switch off,
  // spreading `false` adds nothing, so the initial values are just `{ email: '' }`; with it on,
  // they also hold an empty enrolment number.
  const { initialValues, validate } = useMemo(() => {
    const schema = registerAccountStepTwoFormValidationSchema(enableEnrollmentInput);
    return {
      initialValues: { email: '', ...(enableEnrollmentInput && { enrollment: '' }) },
      validate: (values: Values) => validationErrors(values, schema),
    };
  }, [enableEnrollmentInput]);

  // Without the switch the `enrollment` key is left out altogether, instead of being sent as
  // undefined. The address isn't trimmed here, because its field already passes the typed text
  // through `trimEmail`.
  const submit = ({ email, enrollment }: Values) =>
    onSubmit({
      name: name.trim(),
      cpf,
      phoneNumber,
      email,
      ...(enableEnrollmentInput && { enrollment: enrollment?.trim() }),
    });

  return (
    <Form<Values>
      initialValues={initialValues}
      validate={validate}
      onSubmit={submit}
      subscription={{ valid: true }}
      render={({ valid, handleSubmit }) => {
        // The "go" key calls `handleSubmit` without going through the button, so a disabled button
        // alone would not stop it. Both use this one condition.
        const canSubmit = valid && !loading;
        return (
          <View style={styles.form}>
            {enableEnrollmentInput && (
              <FieldText
                name="enrollment"
                style={styles.field}
                customLabel="Número de matrícula"
                hint="Consulte seu RH para obter seu número de matrícula."
                placeholder="Digite seu número de matrícula"
                accessibilityLabel="Campo Número de Matrícula. É Obrigatório."
                autocomplete="off"
                autoCapitalize="none"
                returnKeyType="next"
                submitBehavior="submit"
                onSubmitEditing={() => email.current?.focus()}
              />
            )}
            <FieldText
              ref={email}
              name="email"
              style={styles.field}
              customLabel="E-mail"
              placeholder="Digite seu e-mail"
              accessibilityLabel="Campo E-mail. É Obrigatório."
              mask={trimEmail}
              autocomplete="email"
              autoCapitalize="none"
              keyboardType="email-address"
              returnKeyType="go"
              onSubmitEditing={() => canSubmit && handleSubmit()}
            />
            <Button
              label="CONTINUAR"
              accessibilityLabel="continuar"
              size="lg"
              fullWidth
              disabled={!canSubmit}
              onPress={() => handleSubmit()}
            />
          </View>
        );
      }}
    />
  );
};

const styles = StyleSheet.create({
  form: { gap: 24, paddingHorizontal: 24 },
  field: { height: 46 },
});
