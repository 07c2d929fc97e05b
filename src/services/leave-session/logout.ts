import { leaveSession } from './leaveSession';

/**
 * Signs the person out, then calls `done`, which decides where to go. It fails, without calling it,
 * only while the session can't be taken out of the store.
 */
export async function logout(done: () => void): Promise<void> {
  await leaveSession();
  done();
}
