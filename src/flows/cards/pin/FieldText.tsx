import { Field } from 'react-final-form';
import { LabelledField, type LabelledFieldProps } from '@/components/LabelledField';

export interface FieldTextProps
  extends Omit<LabelledFieldProps, 'label' | 'value' | 'onChange' | 'error'> {
  /** The form's field. */
  name: string;
  customLabel: string;
  /** What is wrong with the value, which marks the field. */
  displayError?: string;
}

/** A labelled text field of the form around it. */
export const FieldText = ({ name, customLabel, displayError, ...field }: FieldTextProps) => (
  <Field<string> name={name}>
    {({ input }) => (
      <LabelledField
        {...field}
        label={customLabel}
        value={input.value}
        onChange={input.onChange}
        onFocus={() => input.onFocus()}
        onBlur={() => input.onBlur()}
        error={displayError}
      />
    )}
  </Field>
);
