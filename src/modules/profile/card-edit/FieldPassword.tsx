import { useState } from 'react';
import { Field } from 'react-final-form';
import { PasswordToggle } from '@/components/PasswordToggle';
import { TextInputField, type TextInputFieldProps } from '@/components/TextInputField';

interface FieldPasswordProps extends Omit<TextInputFieldProps, 'input' | 'meta'> {
  /** The form's field. */
  name: string;
  label: string;
}

/** A secret of the form around it, hidden until the eye is pressed. */
export const FieldPassword = ({ name, displayError, ...field }: FieldPasswordProps) => {
  const [isReadable, setIsReadable] = useState(false);
  return (
    <Field<string> name={name}>
      {({ input }) => (
        <TextInputField
          {...field}
          input={input}
          meta={displayError ? wrong : undefined}
          displayError={displayError}
          secureTextEntry={!isReadable}
          inputAdornment={
            <PasswordToggle visible={isReadable} onPress={() => setIsReadable(!isReadable)} />
          }
        />
      )}
    </Field>
  );
};

/** Marks the field; the rules below say what is wrong. */
const wrong = { error: 'Senha inválida' };
