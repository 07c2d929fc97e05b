import { dropMessagingToken } from '@/services/push/messagingToken';
import { leaveSession } from './leaveSession';

export type LogoutOptions = {
  /** Messages for the person go on reaching the phone, as when the app is closed without a sign-out. */
  keepsMessages?: boolean;
};

/**
 * Signs the person out, then calls `done`, which decides where to go. It fails, without calling it,
 * only while the session can't be taken out of the store.
 */
export async function logout(
  done: () => void,
  { keepsMessages = false }: LogoutOptions = {},
): Promise<void> {
  await leaveSession();
  if (!keepsMessages) dropMessagingToken();
  done();
}
