import { getItem } from '@/services/storage/plain';

/** Whether the home suggests biometrics: after the first sign-in by password and every third one. */
export const isNudgeDue = async () => {
  const count = Number((await getItem('loginWithPassword')) ?? 0);
  return count === 1 || (count > 0 && count % 3 === 0);
};
