import { type FormTextOptions, useFormText } from '@/components/FormText';
import { fieldError } from '@/components/field';
import {
  TextFieldCleanComponent,
  type TextFieldCleanProps,
} from '@/components/TextFieldCleanComponent';
import { theme } from '@/theme';

export interface FormFieldProps
  extends Omit<TextFieldCleanProps, 'value' | 'onChange' | 'error' | keyof FormTextOptions>,
    FormTextOptions {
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
  mask,
  validate,
  displayError = false,
  judgesInitial = false,
  wrongTextColor,
  textFontColor,
  onFocus,
  onBlur,
  ...field
}: FormFieldProps) => {
  const { text, meta } = useFormText({ name, mask, validate, onFocus, onBlur });
  const isJudged = meta.modified || meta.submitFailed || (judgesInitial && Boolean(meta.initial));
  const error = isJudged ? fieldError(meta) : undefined;
  return (
    <TextFieldCleanComponent
      variant="outlined"
      placeholderFontColor={palette.grey.dark}
      underlineColorFocus={palette.primary.main}
      {...field}
      {...text}
      textFontColor={(error && wrongTextColor) || textFontColor}
      // The first value of the form may have no mask.
      value={mask ? mask(text.value) : text.value}
      error={error ?? displayError}
    />
  );
};

const { palette } = theme;
