import { useForm } from 'react-final-form';
import { FormField, type FormFieldProps } from '@/components/FormField';
import { asText } from '@/components/field';
import { maskNumber } from '../purchase/purchaseFields';
import { formFieldLook } from './fieldLook';

interface NumberFieldProps extends Omit<FormFieldProps, 'maxLength'> {
  /** The most digits of a number. A mask, such as that of a date, has its own limit. */
  digits?: number;
}

/** A field of a request's form that takes a number, or digits with a mask. */
export const NumberField = ({ digits, ...field }: NumberFieldProps) => {
  const { getFieldState } = useForm();
  const last = () => asText(getFieldState(field.name)?.value);
  return (
    <FormField
      {...formFieldLook}
      mask={(typed) => maskNumber(typed, last(), digits)}
      keyboardType="number-pad"
      {...field}
    />
  );
};
