import type { RecordOf, SavedUserBiometricsSchema } from '@/services/database';
import { decryptText, encryptText } from '@/services/saved-accounts/encryption';

type StoredRecord = RecordOf<typeof SavedUserBiometricsSchema>;

/** What biometric sign-in needs to know of a profile, readable. */
export type UserBiometrics = StoredRecord;

export type BiometricAccount = Omit<
  UserBiometrics,
  'uuid' | 'password' | 'accessToken' | 'refreshToken'
> & {
  /** Of the profile at the identity service. */
  readonly id: string;
  readonly accessToken?: string | null;
  readonly refreshToken?: string | null;
};

/** The password is stored nowhere: nothing needs it, and every copy of the app could read it. */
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
