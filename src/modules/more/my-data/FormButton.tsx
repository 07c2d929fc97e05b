import { useField, useForm, useFormState } from 'react-final-form';
import { BusyButton } from '@/components/BusyButton';

export interface FormButtonProps {
  /** The field that the user has to change before the form can be sent. */
  name: string;
  /** The field's value before the change. */
  defaultValue: string;
  buttonText: string;
  loading: boolean;
}

/** The form's send button. It is enabled if the value is new and all fields are valid. */
export const FormButton = ({ name, defaultValue, buttonText, loading }: FormButtonProps) => {
  const { submit } = useForm();
  const { valid, pristine } = useFormState({ subscription: { valid: true, pristine: true } });
  const { value } = useField<string>(name, { subscription: { value: true } }).input;
  const isNew = !pristine && value !== defaultValue;
  return (
    <BusyButton
      label={buttonText}
      busyLabel="Carregando"
      isBusy={loading}
      disabled={!loading && !(valid && isNew)}
      size="lg"
      fullWidth
      onPress={() => void submit()}
    />
  );
};
