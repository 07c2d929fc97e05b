import { useForm } from 'react-final-form';
import { FormField, type FormFieldProps } from '@/components/FormField';
import { maskNumber } from '../purchase/purchaseFields';
import { formFieldLook } from './fieldLook';

interface NumberFieldProps extends Omit<FormFieldProps, 'maxLength'> {
  /** The most digits of a number. A mask, such as that of a date, has its own limit. */
  digits?: number;
}

/** A field of a request's form that takes a number, or digits with a mask. */
export const NumberField = ({ digits, ...field }: NumberFieldProps) => {
  const { getFieldState } = useForm();
  // A stored number may have more digits. It is sent whole, so it is also shown whole.
  const mask = (typed: string) =>
    typed === getFieldState(field.name)?.value ? typed : maskNumber(typed, digits);
  return <FormField {...formFieldLook} mask={mask} keyboardType="number-pad" {...field} />;
};
