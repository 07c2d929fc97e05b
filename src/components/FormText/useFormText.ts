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
    onChange: (typed: string) => {
      // In a full field, another digit in the middle would push out the last one and leave a wrong number.
      const last = mask(input.value);
      const isFull = mask(`${last}1`) === last;
      input.onChange(isFull && hasNewDigit(typed, last) ? last : typed);
    },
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

/** Whether the text is the last one with another digit somewhere. */
const hasNewDigit = (typed: string, last: string) =>
  [...typed].some(
    (sign, at) => /\d/.test(sign) && typed.slice(0, at) + typed.slice(at + 1) === last,
  );
