import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import { useState } from 'react';
import { Field } from 'react-final-form';
import { Pressable } from 'react-native';
import { TextInputField, type TextInputFieldProps } from '@/components/TextInputField';
import { theme } from '@/theme';

interface FieldPasswordProps extends Omit<TextInputFieldProps, 'input' | 'meta'> {
  /** The form's field. */
  name: string;
  label: string;
}

/** A secret of the form around it, hidden until the eye is pressed. */
export const FieldPassword = ({ name, displayError, ...field }: FieldPasswordProps) => {
  const [isReadable, setIsReadable] = useState(false);
  const Icon = isReadable ? EyeOff : Eye;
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
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={isReadable ? 'Ocultar senha' : 'Mostrar senha'}
              hitSlop={12}
              onPress={() => setIsReadable(!isReadable)}
            >
              <Icon width={25} height={25} color={theme.palette.primary.main} />
            </Pressable>
          }
        />
      )}
    </Field>
  );
};

/** Marks the field; the rules below say what is wrong. */
const wrong = { error: 'Senha inválida' };
