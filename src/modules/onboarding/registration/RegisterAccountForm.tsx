/*
 * Collects the first step's values and hands them on when they are valid and the terms are
 * accepted. The form library holds the three text values and validates them at each change, while
 * the acceptance is local state beside them. Both have to agree, and no request may be running,
 * before the button works.
 */
import { useRef, useState } from 'react';
import { Form } from 'react-final-form';
import { StyleSheet, type TextInput, View } from 'react-native';
import { validationErrors } from '@/components/AsyncForm';
import { Button } from '@/components/Button';
import { FieldText } from '@/components/FieldText';
import { maskCpf, maskPhone } from '@/services/brazil';
import { TermsAcceptance } from './TermsAcceptance';
import { registerAccountFormValidationSchema } from './validation';

/** CPF and phone number have the masks that the fields show. */
type RegisterAccountValues = { name: string; cpf: string; phoneNumber: string };

interface RegisterAccountFormProps {
  /**
   * Gets the name without outer spaces, but the CPF and phone number still with their masks, so
   * the receiver has to remove these.
   */
  onSubmit: (values: RegisterAccountValues) => void;
  /**
   * Disables the button, so that a second press can't submit again.
   */
  loading: boolean;
}

/** The form for the person's name, CPF and phone number, and for accepting the terms. */
export const RegisterAccountForm = ({ onSubmit, loading }: RegisterAccountFormProps) => {
  // Kept out of the form's values, so it is neither validated by the schema nor passed to
  // `onSubmit`. It starts unaccepted at each mount.
  const [isAccepted, setIsAccepted] = useState(false);
  // The refs let the keyboard's "next" key move from name to CPF to phone number. The phone number
  // is the last field, and its "done" key submits nothing, because the terms still follow.
  const cpf = useRef<TextInput>(null);
  const phoneNumber = useRef<TextInput>(null);

  // The form renders again only when `valid` changes, since each field subscribes to its own
  // value.
  return (
    <Form<RegisterAccountValues>
      initialValues={EMPTY}
      validate={validate}
      onSubmit={({ name, ...values }) => onSubmit({ name: name.trim(), ...values })}
      subscription={{ valid: true }}
      render={({ valid, handleSubmit }) => (
        <View style={styles.form}>
          <FieldText
            name="name"
            style={styles.field}
            customLabel="Nome completo"
            placeholder="Digite seu nome completo"
            accessibilityLabel="Campo Nome e Sobrenome. É Obrigatório."
            autocomplete="name"
            autoCapitalize="words"
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => cpf.current?.focus()}
          />
          <FieldText
            ref={cpf}
            name="cpf"
            style={styles.field}
            customLabel="CPF"
            placeholder="Digite seu CPF"
            accessibilityLabel="Campo CPF. É Obrigatório."
            mask={maskCpf}
            autocomplete="off"
            keyboardType="number-pad"
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => phoneNumber.current?.focus()}
          />
          <FieldText
            ref={phoneNumber}
            name="phoneNumber"
            style={styles.field}
            customLabel="Telefone"
            placeholder="(00) 00000-0000"
            accessibilityLabel="Campo Número de telefone"
            mask={maskPhone}
            autocomplete="tel"
            keyboardType="number-pad"
            returnKeyType="done"
          />
          <TermsAcceptance isAccepted={isAccepted} onToggle={() => setIsAccepted(!isAccepted)} />
          <Button
            label="CONTINUAR"
            accessibilityLabel="continuar"
            size="lg"
            fullWidth
            disabled={!valid || !isAccepted || loading}
            onPress={() => handleSubmit()}
          />
        </View>
      )}
    />
  );
};

/**
 * Declared below the component, which works because it is read only at render, after the module
 * has loaded.
 */
const EMPTY: RegisterAccountValues = { name: '', cpf: '', phoneNumber: '' };

/**
 * Sees the values as the fields show them, with masks, so the schema has to accept masked text.
 */
const validate = (values: RegisterAccountValues) =>
  validationErrors(values, registerAccountFormValidationSchema);

const styles = StyleSheet.create({
  form: { gap: 16, paddingHorizontal: 24 },
  field: { height: 46 },
});
