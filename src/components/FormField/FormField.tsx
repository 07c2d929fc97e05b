import { useField } from 'react-final-form';
import { fieldError } from '@/components/field';
import {
  TextFieldCleanComponent,
  type TextFieldCleanProps,
} from '@/components/TextFieldCleanComponent';
import { theme } from '@/theme';

export interface FormFieldProps extends Omit<TextFieldCleanProps, 'value' | 'onChange' | 'error'> {
  /** The name of the form's field. */
  name: string;
  /** Changes the typed text, for example to add a mask. */
  mask?: (typed: string) => string;
  /** Gives an error message for the value, in addition to the checks of the form. */
  validate?: (value: string) => string | undefined;
  /** Marks the field as wrong without a message. */
  displayError?: boolean;
  /** Set to true if the field may start with a wrong value. Its error is then shown at once. */
  judgesInitial?: boolean;
  /** The text colour of a wrong value. By default the colour doesn't change. */
  wrongTextColor?: string;
}

/**
 * The text field for forms of the old interface. It shows an error when the user has changed the value or
 * tried to send the form.
 */
export const FormField = ({
  name,
  mask = asTyped,
  validate,
  displayError = false,
  judgesInitial = false,
  wrongTextColor,
  textFontColor,
  onFocus,
  onBlur,
  ...field
}: FormFieldProps) => {
  const { input, meta } = useField<string>(name, { parse: mask, validate });
  const isJudged = meta.modified || meta.submitFailed || (judgesInitial && Boolean(meta.initial));
  const error = isJudged ? fieldError(meta) : undefined;
  return (
    <TextFieldCleanComponent
      variant="outlined"
      placeholderFontColor={palette.grey.dark}
      underlineColorFocus={palette.primary.main}
      {...field}
      textFontColor={(error && wrongTextColor) || textFontColor}
      // The first value of the form may have no mask.
      value={mask(input.value)}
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

const { palette } = theme;

const asTyped = (typed: string) => typed;
