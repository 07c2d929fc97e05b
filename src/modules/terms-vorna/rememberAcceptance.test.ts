/*
 * Checks what stays on the phone after an acceptance: the list of e-mail addresses, and the flag
 * that belongs to no particular person. Storage is emptied before each test, because the list
 * grows with each call.
 */
import { getItem, setItem, TERMS_STORAGE_KEYS } from '@/services/storage';
import { rememberAcceptance } from './rememberAcceptance';

const { LOGIN_TERMS, USER_TERMS } = TERMS_STORAGE_KEYS;

beforeEach(() => localStorage.clear());

test('the phone lists the people who have accepted, in order and with repetitions', async () => {
  for (const email of ['ana@example.com', 'bruno@example.com', 'bruno@example.com']) {
    await setItem('sso_profile_data', JSON.stringify({ email }));
    await rememberAcceptance();
  }
  expect(await getItem(LOGIN_TERMS)).toBe('ana@example.com|bruno@example.com|bruno@example.com');
  expect(await getItem(USER_TERMS)).toBe('true');
});

test('a person without an e-mail address is not listed', async () => {
  await setItem('sso_profile_data', JSON.stringify({ id: 'ana' }));
  await rememberAcceptance();
  // Null shows that the list was not even begun.
  expect(await getItem(LOGIN_TERMS)).toBeNull();
});
