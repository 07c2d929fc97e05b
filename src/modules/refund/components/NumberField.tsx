import { FormField, type FormFieldProps } from '@/components/FormField';
import { digitsOnly } from '../purchase/purchaseFields';
import { formFieldLook } from './fieldLook';

/** A field of a request's form that takes only digits, perhaps with a mask such as that of a date. */
export const NumberField = (field: FormFieldProps) => (
  <FormField {...formFieldLook} mask={digitsOnly} keyboardType="number-pad" {...field} />
);
