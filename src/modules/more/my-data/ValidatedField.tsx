import { useField } from 'react-final-form';
import { LabelledField, type LabelledFieldProps } from '@/components/LabelledField';

interface ValidatedFieldProps
  extends Omit<LabelledFieldProps, 'value' | 'onChange' | 'onFocus' | 'onBlur' | 'error'> {
  /** The form's field. */
  name: string;
  /** What is wrong with the value. */
  validate: (value: string) => string | undefined;
  /** What becomes of a typed text. */
  mask?: (text: string) => string;
}

/** A field of the form around it; what is wrong shows once it was changed. */
export const ValidatedField = ({ name, validate, mask, ...field }: ValidatedFieldProps) => {
  const { input, meta } = useField<string>(name, { validate, parse: mask ?? asTyped });
  return (
    <LabelledField
      maxLength={256}
      {...field}
      value={input.value}
      onChange={input.onChange}
      onFocus={() => input.onFocus()}
      onBlur={() => input.onBlur()}
      error={meta.modified ? meta.error : undefined}
    />
  );
};

const asTyped = (text: string) => text;

export const required = (value: string) => (value ? undefined : 'Campo obrigatório');
