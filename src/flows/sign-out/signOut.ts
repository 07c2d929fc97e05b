import { type LogoutOptions, logout } from '@/services/leave-session';
import type { Navigation } from '@/services/navigation';

/** Where a sign-out may lead. */
const ends = {
  welcome: { screen: 'onboarding/welcome' },
  login: { screen: 'onboarding/login' },
} as const;

/**
 * Signs the person out and leads to the given screen. Completes with false when the session can't be
 * ended, which is hardly ever so; the person is then still where they were.
 */
export async function signOut(
  end: keyof typeof ends,
  navigation?: Pick<Navigation, 'reset'>,
  options?: LogoutOptions,
): Promise<boolean> {
  const leave = () =>
    navigation?.reset({ index: 0, routes: [{ name: 'onboarding', params: ends[end] }] });
  return logout(leave, options).then(
    () => true,
    () => false,
  );
}
