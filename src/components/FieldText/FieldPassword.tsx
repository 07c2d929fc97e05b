import { useState } from 'react';
import { PasswordToggle } from '@/components/PasswordToggle';
import { FieldText, type FieldTextProps } from './FieldText';

/** A `FieldText` for a password or a PIN, which is hidden until the eye is pressed. */
export const FieldPassword = (field: FieldTextProps) => {
  const [isReadable, setIsReadable] = useState(false);
  return (
    <FieldText
      fieldTestID="componentUITextFieldNative"
      {...field}
      secureTextEntry={!isReadable}
      inputAdornment={
        <PasswordToggle visible={isReadable} onPress={() => setIsReadable(!isReadable)} />
      }
    />
  );
};
