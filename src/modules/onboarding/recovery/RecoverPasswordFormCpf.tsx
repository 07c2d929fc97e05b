/*
 * Renders the CPF field as a controlled input: the text comes from the caller, and each change
 * goes back to the caller already masked.
 */
import { View } from 'react-native';
import { TextFieldCleanComponent } from '@/components/TextFieldCleanComponent';
import { maskCpf } from '@/services/brazil';

type FormValues = { cpf: string };

interface RecoverPasswordFormCpfProps {
  /**
   * The caller owns these values; the field keeps no copy of them.
   */
  formValues?: FormValues;
  /**
   * Turns the outline and the placeholder red, and shows no message of its own.
   */
  signError?: boolean;
  /**
   * Receives a new object with the masked CPF, never the old one changed in place. Without this
   * callback the typed text isn't kept anywhere.
   */
  onChangeFormValues?: (values: FormValues) => void;
}

/** The field for the CPF, which it shows with its mask. */
export const RecoverPasswordFormCpf = ({
  formValues = { cpf: '' },
  signError = false,
  onChangeFormValues,
}: RecoverPasswordFormCpfProps) => (
  <View accessibilityLabel="Campo para informar seu cpf" testID="resetform-component">
    <TextFieldCleanComponent
      testID="reset-password-cpf"
      variant="outlined"
      label="CPF"
      accessibilityLabel="CPF"
      keyboardType="numeric"
      autocomplete="off"
      autoCorrect={false}
      value={formValues.cpf}
      outlineColor={signError ? 'red' : undefined}
      placeholderTextColor={signError ? 'red' : undefined}
      onChange={(text) =>
        onChangeFormValues?.({
          ...formValues,
          cpf: maskCpf(text),
        })
      }
    />
  </View>
);
