import type { TextInputProps } from 'react-native';

export type AutoComplete = TextInputProps['autoComplete'];

/** The name of an auto-complete type that both phones and browsers understand. */
export const autoCompleteType = (type: AutoComplete): AutoComplete =>
  type ? (SHARED_NAMES[type] ?? type) : type;

const SHARED_NAMES: Partial<Record<NonNullable<AutoComplete>, AutoComplete>> = {
  password: 'current-password',
  'password-new': 'new-password',
  'sms-otp': 'one-time-code',
};
