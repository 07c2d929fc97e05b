import { useField } from 'react-final-form';
import { fieldError } from '@/components/field';
import {
  TextFieldCleanComponent,
  type TextFieldCleanProps,
} from '@/components/TextFieldCleanComponent';
import { theme } from '@/theme';

export interface FormFieldProps extends Omit<TextFieldCleanProps, 'value' | 'onChange' | 'error'> {
  /** The form's field. */
  name: string;
  /** Turns what was typed into what the field shows. */
  mask?: (typed: string) => string;
  /** Says what is wrong with the value, beside what the form itself checks. */
  validate?: (value: string) => string | undefined;
  /** Marks the field as wrong without a message. */
  displayError?: boolean;
  /** Also shows what is wrong with the value that the form began with. */
  judgesInitial?: boolean;
  /** The colour of a wrong value; it keeps that of a right one if this is left out. */
  wrongTextColor?: string;
}

/**
 * The text field of the old interface's forms. It shows what is wrong once its value was changed or
 * the form could not be sent.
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
      // The form may begin with a value that has no mask yet.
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
