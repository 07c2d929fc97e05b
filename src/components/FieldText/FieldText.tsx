import { type FormTextOptions, useFormText } from '@/components/FormText';
import { fieldError } from '@/components/field';
import { LabelledField, type LabelledFieldProps } from '@/components/LabelledField';

export interface FieldTextProps
  extends Omit<
      LabelledFieldProps,
      'label' | 'value' | 'onChange' | 'error' | keyof FormTextOptions
    >,
    FormTextOptions {
  /** The label above the field. A field without a label needs an `accessibilityLabel`. */
  customLabel?: string;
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
  mask,
  validate,
  displayError = false,
  onFocus,
  onBlur,
  ...field
}: FieldTextProps) => {
  const { text, meta } = useFormText({ name, mask, validate, onFocus, onBlur });
  const error = meta.modified ? fieldError(meta) : undefined;
  return <LabelledField {...field} {...text} label={customLabel} error={error ?? displayError} />;
};
