import type { RecordOf, SavedUserBiometricsSchema } from '@/services/database';
import { decryptText, encryptText } from '@/services/saved-accounts/encryption';

type StoredRecord = RecordOf<typeof SavedUserBiometricsSchema>;

/** What biometric sign-in needs to know of a profile, readable. */
export type UserBiometrics = StoredRecord;

export type BiometricAccount = Omit<UserBiometrics, 'uuid' | 'accessToken' | 'refreshToken'> & {
  /** Of the profile at the identity service. */
  readonly id: string;
  readonly accessToken?: string | null;
  readonly refreshToken?: string | null;
};

/** One text of a record; who changes a single field with `updateUser` encrypts it so. */
export const encryptProp = encryptText;
const decryptProp = decryptText;

export const encryptUserBiometrics = ({ id, ...account }: BiometricAccount): StoredRecord => ({
  uuid: id,
  name: account.name,
  login: encryptProp(account.login),
  password: encryptProp(account.password),
  accessToken: encryptProp(account.accessToken ?? ''),
  refreshToken: encryptProp(account.refreshToken ?? ''),
  isBiometricActive: account.isBiometricActive,
  showBiometricModal: account.showBiometricModal,
  lastModalAppearanceDate: account.lastModalAppearanceDate,
});

export const decryptUserBiometrics = (record: StoredRecord): UserBiometrics => ({
  ...record,
  login: decryptProp(record.login),
  password: decryptProp(record.password),
  accessToken: decryptProp(record.accessToken),
  refreshToken: decryptProp(record.refreshToken),
});
