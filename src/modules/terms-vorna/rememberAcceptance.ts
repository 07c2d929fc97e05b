import { readStoredProfile } from '@/services/profile';
import { getItem, setItem, TERMS_STORAGE_KEYS } from '@/services/storage';

/** Stores on this phone that the signed-in person has accepted the terms. */
export async function rememberAcceptance(): Promise<void> {
  setItem(TERMS_STORAGE_KEYS.USER_TERMS, 'true').catch(() => undefined);
  const { email } = await readStoredProfile();
  if (!email) return;
  const others = await getItem(TERMS_STORAGE_KEYS.LOGIN_TERMS);
  await setItem(TERMS_STORAGE_KEYS.LOGIN_TERMS, others ? `${others}|${email}` : email);
}
