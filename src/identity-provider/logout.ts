import { pushMessaging } from '@/platform/push-messaging';
import { resetSession } from '@/session/reset';
import { clear, setItem } from '@/storage';

const MESSAGING_PATIENCE = 3_000;

/**
 * Signs the user out, for every sign-out of the app. It fails only when the store cannot be
 * emptied; after that nothing keeps the user from reaching what `done` opens.
 */
export async function logout(done: () => unknown): Promise<void> {
  await clear();
  await deleteMessagingToken();
  await setItem('@viewedOnboarding', 'true').catch(() => undefined);
  resetSession();
  await done();
}

/** Offline this fails late, or never ends. */
function deleteMessagingToken(): Promise<void> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, MESSAGING_PATIENCE);
    const finish = () => {
      clearTimeout(timer);
      resolve();
    };
    pushMessaging.deleteToken().then(finish, finish);
  });
}
