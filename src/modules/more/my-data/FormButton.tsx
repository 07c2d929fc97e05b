import { useField, useForm, useFormState } from 'react-final-form';
import { BusyButton } from '@/components/BusyButton';

export interface FormButtonProps {
  /** The field whose value must differ from today's. */
  name: string;
  /** What that value is today. */
  defaultValue: string;
  buttonText: string;
  loading: boolean;
}

/** Sends the form around it once it holds something new and nothing wrong. */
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
