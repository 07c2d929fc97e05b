import { type LeaveOptions, leaveSession } from './leaveSession';

/**
 * Signs the person out, then calls `done`, which decides where to go. It fails, without calling it,
 * only while the session can't be taken out of the store.
 */
export async function logout(done: () => void, options?: LeaveOptions): Promise<void> {
  await leaveSession(options);
  done();
}
