import { clear } from '@/storage';
import { resetSession } from './reset';

/** Before somebody signs in: forgets whoever was signed in last, stored data included. */
export async function startOver(): Promise<void> {
  await clear().catch(() => undefined);
  resetSession();
}
