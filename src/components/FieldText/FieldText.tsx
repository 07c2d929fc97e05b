import { useField } from 'react-final-form';
import { fieldError } from '@/components/field';
import { LabelledField, type LabelledFieldProps } from '@/components/LabelledField';

export interface FieldTextProps
  extends Omit<LabelledFieldProps, 'label' | 'value' | 'onChange' | 'error'> {
  /** The name of the form's field. */
  name: string;
  /** The label above the field. A field without a label needs an `accessibilityLabel`. */
  customLabel?: string;
  /** Changes the typed text, for example to add a mask. */
  mask?: (typed: string) => string;
  /** Gives an error message for the value, in addition to the checks of the form. */
  validate?: (value: string) => string | undefined;
  /** Gives a warning for the value. The form can still be sent. */
  warn?: (value: string) => string | undefined;
  /** Marks the field as wrong without a message. */
  displayError?: boolean;
}

/**
 * The text field for forms of the new interface. It shows an error as soon as the user has changed the
 * value.
 */
export const FieldText = ({
  name,
  customLabel,
  mask = asTyped,
  validate,
  warn,
  displayError = false,
  onFocus,
  onBlur,
  ...field
}: FieldTextProps) => {
  const { input, meta } = useField<string>(name, { parse: mask, validate });
  const error = warn?.(input.value) ?? (meta.modified ? fieldError(meta) : undefined);
  return (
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
      error={error ?? displayError}
    />
  );
};

const asTyped = (typed: string) => typed;
