import { type LogoutOptions, logout } from '@/services/leave-session';
import type { Navigation } from '@/services/navigation';

/** The screens that can open after a sign-out. */
const ends = {
  welcome: { screen: 'onboarding/welcome' },
  login: { screen: 'onboarding/login' },
} as const;

/**
 * Signs the person out and opens the given screen. In the rare case that the session can't be ended, it
 * gives false and opens nothing.
 */
export async function signOut(
  end: keyof typeof ends,
  navigation?: Pick<Navigation, 'reset'>,
  options?: LogoutOptions,
): Promise<boolean> {
  const leave = () => {
    // The back key that closes the app ends the session, too, but the person may come back at once.
    if (!options?.keepsMessages) void forgetDrafts();
    navigation?.reset({ index: 0, routes: [{ name: 'onboarding', params: ends[end] }] });
  };
  return logout(leave, options).then(
    () => true,
    () => false,
  );
}

/**
 * Deletes the refund request that the person was filling in, and the copies of all chosen pictures and
 * documents. Prescriptions that wait to be sent are in another folder, and stay. If the session ends by
 * itself, everything stays, and the same person can go on with it.
 */
const forgetDrafts = () =>
  Promise.all([
    import('@/services/refund').then(({ deleteCurrentRefund }) => deleteCurrentRefund()),
    import('@/platform/files').then(({ files }) => files.removeCopies()),
  ]).catch(() => undefined);
