import { Field } from 'react-final-form';
import { LabelledField, type LabelledFieldProps } from '@/components/LabelledField';

export interface FieldTextProps
  extends Omit<LabelledFieldProps, 'label' | 'value' | 'onChange' | 'error'> {
  /** The form's field. */
  name: string;
  /** Stands above the field; one without it needs an `accessibilityLabel`. */
  customLabel?: string;
  /** Marks the field as wrong. */
  displayError?: boolean;
}

/** A text field of the form around it. */
export const FieldText = ({
  name,
  customLabel,
  displayError = false,
  onFocus,
  onBlur,
  ...field
}: FieldTextProps) => (
  <Field<string> name={name}>
    {({ input }) => (
      <LabelledField
        {...field}
        label={customLabel}
        value={input.value}
        onChange={input.onChange}
        onFocus={(event) => {
          input.onFocus();
          onFocus?.(event);
        }}
        onBlur={(event) => {
          input.onBlur();
          onBlur?.(event);
        }}
        error={displayError}
      />
    )}
  </Field>
);
