import { pushMessaging } from '@/platform/push-messaging';
import { resetSession } from '@/services/session-reset';
import { clear, setItem } from '@/services/storage';
import { within } from '@/services/timing';

/** Offline the messaging service answers late, or never. */
const MESSAGING_PATIENCE = 3_000;

/**
 * Signs the user out, for every sign-out of the app. It fails only when the store cannot be
 * emptied; after that nothing keeps the user from reaching what `done` opens.
 */
export async function logout(done: () => unknown): Promise<void> {
  await clear();
  await within(MESSAGING_PATIENCE, pushMessaging.deleteToken()).catch(() => undefined);
  resetSession();
  // Answers that came in meanwhile are the old session's, too.
  await clear().catch(() => undefined);
  await setItem('@viewedOnboarding', 'true').catch(() => undefined);
  await done();
}
