/*
 * Checks the encryption of texts and, through the hook, the whole path of an account: encrypted,
 * stored in the database, read back and removed. The hook's own error reporting is replaced by a
 * mock, so the tests can tell a quiet success from a reported failure.
 */
import { act, renderHook } from '@testing-library/react-native';
import { SavedUserSchema, save, selectByPrimaryKey } from '@/services/database';
import { SnackBarContext, type Status, useStatus } from '@/services/status';
import { decryptText, decryptUser, encryptText, useSavedUsersEffects } from '.';

// Written by: openssl enc -aes-256-cbc -md md5 -salt -pass pass:sandbox-passphrase -base64 -A
const WRITTEN_BY_OPENSSL =
  'U2FsdGVkX19z8/F6uI5owEcCwzgk4Hq1XXqldu7dmDabCDNT/P9VnBlRpYLcOT0C/drIWWwPmJPwJJRLfEXxLg==';

it('encrypts each text anew, in the format of OpenSSL', () => {
  expect(decryptText(WRITTEN_BY_OPENSSL)).toBe('José da Silva – senha çã 123');
  const [one, other] = [encryptText('senha çã'), encryptText('senha çã')];
  expect(one).not.toBe(other);
  // The eight bytes of the format's marker fill ten Base64 characters and part of the eleventh,
  // which the random salt completes. So only ten characters are the same each time.
  expect(one.startsWith('U2FsdGVkX1')).toBe(true);
  expect([one, other, encryptText('')].map(decryptText)).toEqual(['senha çã', 'senha çã', '']);
  expect(() => decryptText('bm90IGVuY3J5cHRlZA==')).toThrow();
});

/**
 * Both hook tests share this mock and nothing here clears it, so the test that expects no error
 * comes first.
 */
const addError = jest.fn();

const renderAccounts = () =>
  renderHook(useSavedUsersEffects, {
    wrapper: ({ children }) => {
      const status: Status = { ...useStatus(), addError };
      return <SnackBarContext value={status}>{children}</SnackBarContext>;
    },
  }).result;

it('keeps one account for each profile, unreadable to others, and publishes none', async () => {
  const accounts = renderAccounts();
  const ana = { id: 'ana', name: 'Ana', login: 'ana@example.com', password: 'old' };
  await act(async () => {
    await accounts.current.saveUser(ana);
    // The same id gives the same `uuid`, so this save replaces the first record.
    await accounts.current.saveUser({ ...ana, password: 'new' });
    await accounts.current.getSavedUsers();
  });
  expect(accounts.current).toMatchObject({ savedUsers: [], loading: false });
  expect(addError).not.toHaveBeenCalled();

  const stored = await selectByPrimaryKey(SavedUserSchema, 'ana');
  // Only login and password are encrypted; id and name stay readable in the record.
  expect(JSON.stringify(stored)).not.toMatch(/example|new/);
  expect(stored && decryptUser(stored)).toEqual({
    uuid: 'ana',
    name: 'Ana',
    login: 'ana@example.com',
    password: 'new',
  });

  expect(await accounts.current.checkUserSaved({ uuid: 'ana' })).toBe(true);
  await act(() => accounts.current.removeUser('ana', true));
  expect(await accounts.current.checkUserSaved({ uuid: 'ana' })).toBe(false);
});

it('says when the accounts cannot be read', async () => {
  // This record bypasses `saveUser`, so its texts aren't encrypted and `decryptUser` throws when
  // the hook reads them.
  await save(SavedUserSchema, { uuid: 'x', name: 'X', login: 'clear', password: 'clear' });
  const accounts = renderAccounts();
  await act(() => accounts.current.getSavedUsers());
  expect(addError).toHaveBeenCalledWith({ message: 'Não foi possível concluir a busca.' });
  expect(accounts.current.loading).toBe(false);
});
