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
  const leave = () =>
    navigation?.reset({ index: 0, routes: [{ name: 'onboarding', params: ends[end] }] });
  return logout(leave, options).then(
    () => true,
    () => false,
  );
}
