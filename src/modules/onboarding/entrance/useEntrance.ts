/*
 * Provides the handlers for creating an account and for signing in; offline, both end with a
 * connection error. Signing in leaves the old session and then tries to unlock saved accounts, and
 * the result picks the account switcher or the login route.
 */
import { logEvent, onSignInPress, onSignUpPress } from '@/services/analytics';
import { unlockSavedAccounts } from '@/services/biometrics';
import { CONNECTION_ERROR, useInitializingAccess } from '@/services/connectivity';
import { useExclusive } from '@/services/exclusive';
import { leaveSession } from '@/services/leave-session';
import { useNavigation } from '@/services/navigation';
import { useAuthService } from '@/services/session';
import { useStatus } from '@/services/status';

/** The welcome screen's two buttons. Both first delete the data of the last person on this phone. */
export function useEntrance() {
  const [, { cleanErro }] = useAuthService();
  const { isOnline } = useInitializingAccess();
  const { navigate, reset, isFocused } = useNavigation();
  const { addError } = useStatus();

  const [createAccount] = useExclusive(async () => {
    logEvent('onboarding_click', { action: 'create_account' });
    cleanErro();
    // Not awaited when online, so the registration opens at once. The catch is attached here
    // because a rejection on that path would otherwise go unhandled.
    const left = leaveSession().catch(() => undefined);
    if (!isOnline) {
      await left;
      return addError({ message: CONNECTION_ERROR });
    }
    onSignUpPress();
    navigate('onboarding/register-account');
  });

  const [enter] = useExclusive(async () => {
    cleanErro();
    if (!isOnline) return addError({ message: CONNECTION_ERROR });

    onSignInPress();
    await leaveSession().catch(() => undefined);
    logEvent('onboarding_click', { action: 'login' });
    const hasUnlocked = await unlockSavedAccounts();

    // The steps above take time, and a user who has moved on meanwhile must not be pulled away.
    if (!isFocused()) return;
    if (hasUnlocked) navigate('onboarding/switch-saved-users');
    else {
      const params = { wantsToSignIn: true };
      // Replaces the whole stack, so login has no screen behind it.
      reset({ index: 0, routes: [{ name: 'onboarding/login', params }] });
    }
  });

  return { createAccount, enter };
}
