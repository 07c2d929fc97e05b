import { usePasswordEye } from '@/components/PasswordToggle';
import { FieldText, type FieldTextProps } from './FieldText';

/** A `FieldText` for a password or a PIN, which is hidden until the eye is pressed. */
export const FieldPassword = (field: FieldTextProps) => {
  const eye = usePasswordEye();
  return <FieldText fieldTestID="componentUITextFieldNative" {...field} {...eye} />;
};
