import { useField } from 'react-final-form';
import type { TextFieldCleanProps } from '@/components/TextFieldCleanComponent';

export interface FormTextOptions extends Pick<TextFieldCleanProps, 'onFocus' | 'onBlur'> {
  /** The name of the form's field. */
  name: string;
  /** Changes the typed text, for example to add a mask. */
  mask?: (typed: string) => string;
  /** Gives an error message for the value, in addition to the checks of the form. */
  validate?: (value: string) => string | undefined;
}

/** Connects a text field with the form around it. `text` has the properties for the text field. */
export function useFormText({ name, mask = asTyped, validate, onFocus, onBlur }: FormTextOptions) {
  const { input, meta } = useField<string>(name, { parse: mask, validate });
  const text = {
    value: input.value,
    onChange: input.onChange,
    onFocus: (event) => {
      input.onFocus();
      onFocus?.(event);
    },
    onBlur: (event) => {
      input.onBlur();
      onBlur?.(event);
    },
  } satisfies Partial<TextFieldCleanProps>;
  return { text, meta };
}

const asTyped = (typed: string) => typed;
