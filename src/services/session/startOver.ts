import { resetSession } from '@/services/session-reset';
import { clear } from '@/services/storage';

/** Before somebody signs in: forgets whoever was signed in last, stored data included. */
export async function startOver(): Promise<void> {
  await clear().catch(() => undefined);
  resetSession();
}
