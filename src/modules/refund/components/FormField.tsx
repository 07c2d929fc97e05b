import { Field } from 'react-final-form';
import { fieldError } from '@/components/field';
import {
  TextFieldCleanComponent,
  type TextFieldCleanProps,
} from '@/components/TextFieldCleanComponent';
import { fieldLook } from './fieldLook';

interface FormFieldProps extends Omit<TextFieldCleanProps, 'value' | 'onChange' | 'error'> {
  name: string;
  /** Turns what was typed into what the field shows. */
  mask?: (typed: string) => string;
}

/**
 * A field of a form. It complains of what it was filled with, and of nothing only once it was changed or
 * the form could not be sent.
 */
export const FormField = ({ name, mask = asTyped, ...field }: FormFieldProps) => (
  <Field<string> name={name} parse={mask}>
    {({ input, meta }) => {
      const isJudged = Boolean(meta.initial) || meta.modified || meta.submitFailed;
      const error = isJudged ? fieldError(meta) : undefined;
      return (
        <TextFieldCleanComponent
          {...fieldLook(Boolean(error))}
          {...field}
          // What was read from a code or stored needn't have the mask.
          value={mask(input.value)}
          onChange={input.onChange}
          onFocus={() => input.onFocus()}
          onBlur={() => input.onBlur()}
          error={error}
        />
      );
    }}
  </Field>
);

const asTyped = (typed: string) => typed;
