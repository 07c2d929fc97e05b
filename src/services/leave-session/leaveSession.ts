import { cancelRequests } from '@/services/graphql/requests';
import { dropMessagingToken } from '@/services/push/messagingToken';
import { resetSession } from '@/services/session-reset';
import { clear, removeItem, setItem } from '@/services/storage';

export type LeaveOptions = {
  /** Messages for the person go on reaching the phone, as after every other way out of the app. */
  keepsMessages?: boolean;
};

let leaving: Promise<void> | undefined;

/**
 * The one way out of a session, for every sign-out and before somebody else signs in. What is to be
 * forgotten in memory, and what ends with the session, registers with `onSessionReset`. It waits for
 * no connection, and fails only while the session can't be taken out of the store.
 */
export function leaveSession(options: LeaveOptions = {}): Promise<void> {
  leaving ??= leave(options).finally(() => {
    leaving = undefined;
  });
  return leaving;
}

async function leave({ keepsMessages = false }: LeaveOptions) {
  cancelRequests();
  await emptyStore();
  // What arrived or was asked for meanwhile belongs to the old session, too.
  cancelRequests();
  await emptyStore();
  await setItem('@viewedOnboarding', 'true').catch(() => undefined);
  if (!keepsMessages) dropMessagingToken();
  // Last, so that the screen below doesn't lose its content before the person has left it.
  resetSession();
}

const emptyStore = () => clear().catch(() => removeItem('token'));
