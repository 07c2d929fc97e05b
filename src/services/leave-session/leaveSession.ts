import { cancelRequests, resetSession } from '@/services/session-reset';
import { clear, removeItem, setItem } from '@/services/storage';

let leaving: Promise<void> | undefined;

/**
 * Ends the session. Use it for every sign-out and before a sign-in. Code that keeps data in memory
 * registers with `onSessionReset` to delete them. Works without a connection, and fails only if the
 * session can't be removed from the store. The phone still gets the last person's push messages: only a
 * sign-out or the sign-in of another person ends them.
 */
export function leaveSession(): Promise<void> {
  leaving ??= leave().finally(() => {
    leaving = undefined;
  });
  return leaving;
}

const leave = () => forget(() => clear().catch(() => removeItem('token')));

/**
 * Deletes the data of the chosen profile, before the person chooses another one, perhaps of another
 * company. Keeps the session and the list of profiles. Never fails.
 */
export const leaveProfile = () =>
  forget(() => clear({ keepsSession: true }).catch(() => undefined));

async function forget(emptyStore: () => Promise<void>) {
  cancelRequests();
  await emptyStore();
  // Again, because requests may have started or been answered while the store was being emptied.
  cancelRequests();
  await emptyStore();
  await setItem('@viewedOnboarding', 'true').catch(() => undefined);
  // Last, so that the visible screen keeps its content until the person has left it.
  resetSession();
}
