import { useState } from 'react';
import { PasswordToggle } from './PasswordToggle';

/** Properties for a password field: its text is hidden until the user presses the eye at its end. */
export function usePasswordEye() {
  const [isReadable, setIsReadable] = useState(false);
  return {
    secureTextEntry: !isReadable,
    inputAdornment: (
      <PasswordToggle visible={isReadable} onPress={() => setIsReadable(!isReadable)} />
    ),
  };
}
