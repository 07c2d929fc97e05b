/*
 * Adds an eye button to `FormField` and switches between hidden and readable text. Each field has
 * its own state, so revealing one password leaves the others on the form hidden.
 */
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import { useState } from 'react';
import { Pressable } from 'react-native';
import { FormField, type FormFieldProps } from '@/components/FormField';
import { theme } from '@/theme';

/** A `FormField` for a password or a PIN. The text is hidden until the user presses the eye. */
export const FieldPassword = (field: FormFieldProps) => {
  const [isReadable, setIsReadable] = useState(false);
  const Icon = isReadable ? EyeOff : Eye;
  // The order of the props matters: callers may override the test id and colours above the spread,
  // but not the hiding or the eye below it.
  return (
    <FormField
      fieldTestID="componentUITextFieldNative"
      textFontColor={colors.text}
      placeholderFontColor={colors.placeholder}
      errorColor={colors.error}
      {...field}
      secureTextEntry={!isReadable}
      inputAdornment={
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={isReadable ? 'Ocultar senha' : 'Mostrar senha'}
          hitSlop={12}
          onPress={() => setIsReadable(!isReadable)}
        >
          <Icon width={25} height={25} color={colors.primary} />
        </Pressable>
      }
    />
  );
};

const { colors } = theme;
