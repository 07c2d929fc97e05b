import { cancelRequests } from '@/services/graphql/requests';
import { resetSession } from '@/services/session-reset';
import { clear, removeItem, setItem } from '@/services/storage';

let leaving: Promise<void> | undefined;

/**
 * The one way out of a session, for every sign-out and before somebody signs in. What is to be
 * forgotten in memory, and what ends with the session, registers with `onSessionReset`. It waits for
 * no connection, and fails only while the session can't be taken out of the store. Messages for the
 * last person go on reaching the phone: a sign-out ends them, or the sign-in of somebody else.
 */
export function leaveSession(): Promise<void> {
  leaving ??= leave().finally(() => {
    leaving = undefined;
  });
  return leaving;
}

const leave = () => forget(() => clear().catch(() => removeItem('token')));

/**
 * For the choice of another profile, whose company may be another one, too: forgets all but who is signed
 * in and the list of their profiles in the store. Never fails.
 */
export const leaveProfile = () =>
  forget(() => clear({ keepsSession: true }).catch(() => undefined));

async function forget(emptyStore: () => Promise<void>) {
  cancelRequests();
  await emptyStore();
  // What arrived or was asked for meanwhile belongs to the old session, too.
  cancelRequests();
  await emptyStore();
  await setItem('@viewedOnboarding', 'true').catch(() => undefined);
  // Last, so that the screen below doesn't lose its content before the person has left it.
  resetSession();
}
