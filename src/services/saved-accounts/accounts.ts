import type { RecordOf, SavedUserSchema } from '@/services/database';
import { decryptText, encryptText } from './encryption';

/** Login and password that the phone keeps for the next sign-in. */
export type Account = {
  /** The profile's id at the identity service. */
  readonly id: string;
  readonly name: string;
  /** E-mail or CPF as typed. */
  readonly login: string;
  readonly password: string;
};

export type SavedAccount = Omit<Account, 'id'> & { readonly uuid: string };

type StoredAccount = RecordOf<typeof SavedUserSchema>;

export const encryptUser = ({ id, name, login, password }: Account): StoredAccount => ({
  uuid: id,
  name,
  login: encryptText(login),
  password: encryptText(password),
});

export const decryptUser = ({ uuid, name, login, password }: StoredAccount): SavedAccount => ({
  name,
  login: decryptText(login),
  password: decryptText(password),
  uuid,
});
