import { MODULE, ONBOARDING_SCREEN } from '@/routes';
import { logout } from '@/services/identity-provider';
import type { Navigation } from '@/services/navigation';

const welcome = { name: MODULE.ONBARDING, params: { screen: ONBOARDING_SCREEN.WELCOME } };

/** Completes with false when the sign-out failed; the person is then still where they were. */
export const signOutToWelcome = (navigation?: Pick<Navigation, 'reset'>): Promise<boolean> =>
  logout(() => navigation?.reset({ index: 0, routes: [welcome] })).then(
    () => true,
    () => false,
  );
