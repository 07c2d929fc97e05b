import { getItem } from '@/services/storage/plain';

/** After the first sign-in by password, and after every third one, the home suggests biometrics. */
export const isNudgeDue = async () => {
  const count = Number((await getItem('loginWithPassword')) ?? 0);
  return count === 1 || (count > 0 && count % 3 === 0);
};
