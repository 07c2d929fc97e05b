import { useField } from 'react-final-form';
import { fieldError } from '@/components/field';
import { LabelledField, type LabelledFieldProps } from '@/components/LabelledField';

export interface FieldTextProps
  extends Omit<LabelledFieldProps, 'label' | 'value' | 'onChange' | 'error'> {
  /** The form's field. */
  name: string;
  /** Stands above the field; a field without a label needs an `accessibilityLabel`. */
  customLabel?: string;
  /** Turns what was typed into what the field shows. */
  mask?: (typed: string) => string;
  /** Says what is wrong with the value, beside what the form itself checks. */
  validate?: (value: string) => string | undefined;
  /** Says what the form may be sent with all the same. */
  warn?: (value: string) => string | undefined;
  /** Marks the field as wrong without a message. */
  displayError?: boolean;
}

/**
 * The text field of the new interface's forms. It shows what is wrong as soon as its value was
 * changed.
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
