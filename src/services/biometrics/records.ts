import type { RecordOf, SavedUserBiometricsSchema } from '@/services/database';
import { decryptText, encryptText } from '@/services/saved-accounts/encryption';

type StoredRecord = RecordOf<typeof SavedUserBiometricsSchema>;

/** The decrypted data that biometric sign-in needs of a profile. */
export type UserBiometrics = StoredRecord;

export type BiometricAccount = Omit<
  UserBiometrics,
  'uuid' | 'password' | 'accessToken' | 'refreshToken'
> & {
  /** The profile's id at the identity service. */
  readonly id: string;
  readonly accessToken?: string | null;
  readonly refreshToken?: string | null;
};

/** No screen uses this yet. Encrypts one text of a record, for `updateUser`. */
export const encryptProp = encryptText;

/** No screen uses this yet. */
export const decryptProp = decryptText;

/** Encrypts an account for storing. Never stores the password: every copy of the app has the key. */
export const encryptUserBiometrics = ({ id, ...account }: BiometricAccount): StoredRecord => ({
  uuid: id,
  name: account.name,
  login: encryptText(account.login),
  password: '',
  accessToken: encryptText(account.accessToken ?? ''),
  refreshToken: encryptText(account.refreshToken ?? ''),
  isBiometricActive: account.isBiometricActive,
  showBiometricModal: account.showBiometricModal,
  lastModalAppearanceDate: account.lastModalAppearanceDate,
});

export const decryptUserBiometrics = (record: StoredRecord): UserBiometrics => ({
  ...record,
  login: decryptText(record.login),
  accessToken: decryptText(record.accessToken),
  refreshToken: decryptText(record.refreshToken),
});
