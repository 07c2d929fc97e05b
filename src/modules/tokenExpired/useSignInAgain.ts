/*
 * Runs the way out of an expired session in a fixed order: check the connection, leave the old
 * session, then ask for the biometrics. The result of the last step decides which onboarding
 * screen opens.
 */
import { onSignInPress } from '@/services/analytics';
import { unlockSavedAccounts } from '@/services/biometrics';
import { CONNECTION_ERROR, useInitializingAccess } from '@/services/connectivity';
import { useExclusive } from '@/services/exclusive';
import { leaveSession } from '@/services/leave-session';
import { useNavigation } from '@/services/navigation';
import { useAuthService } from '@/services/session';
import { useStatus } from '@/services/status';

/** Signs in again: by a saved account if the biometrics confirm it, otherwise by password. */
export function useSignInAgain() {
  const [, { cleanErro }] = useAuthService();
  const { isOnline } = useInitializingAccess();
  const { addError } = useStatus();
  const { navigate, reset } = useNavigation();

  const [signInAgain] = useExclusive(async () => {
    cleanErro();
    // Returns before anything of the session is touched, so the person can try again when the
    // connection is back.
    if (!isOnline) return addError({ message: CONNECTION_ERROR });

    onSignInPress();
    // A failure here is ignored, since it must not keep the person from signing in.
    await leaveSession().catch(() => undefined);
    if (await unlockSavedAccounts()) {
      navigate('onboarding', { screen: 'onboarding/switch-saved-users' });
    } else {
      const params = { screen: 'onboarding/login', params: { wantsToSignIn: true } } as const;
      // Replaces the root state by this one route, so going back can't reach the expired screen.
      reset({ index: 0, routes: [{ name: 'onboarding', params }] });
    }
  });

  return signInAgain;
}
