import type { TextInputProps } from 'react-native';

export type AutoComplete = TextInputProps['autoComplete'];

/** An auto-complete type by the name that phones and browsers both know. */
export const autoCompleteType = (type: AutoComplete): AutoComplete =>
  type ? (SHARED_NAMES[type] ?? type) : type;

const SHARED_NAMES: Partial<Record<NonNullable<AutoComplete>, AutoComplete>> = {
  password: 'current-password',
  'password-new': 'new-password',
  'sms-otp': 'one-time-code',
};
