import { useRef } from 'react';
import { logEvent, onSignInPress, onSignUpPress } from '@/services/analytics';
import { unlockSavedAccounts } from '@/services/biometrics';
import { CONNECTION_ERROR, useInitializingAccess } from '@/services/connectivity';
import { leaveSession } from '@/services/leave-session';
import { useNavigation } from '@/services/navigation';
import { useAuthService } from '@/services/session';
import { useStatus } from '@/services/status';

/** The welcome screen's two buttons. Both first delete the data of the last person on this phone. */
export function useEntrance() {
  const [, { cleanErro }] = useAuthService();
  const { isOnline } = useInitializingAccess();
  const { navigate, reset, isFocused } = useNavigation();
  const { addError, removeErrors } = useStatus();
  const isEntering = useRef(false);

  const createAccount = async () => {
    logEvent('onboarding_click', { action: 'create_account' });
    cleanErro();
    removeErrors();
    const left = leaveSession().catch(() => undefined);
    if (!isOnline) {
      await left;
      return addError({ message: CONNECTION_ERROR });
    }
    onSignUpPress();
    navigate('onboarding/register-account');
  };

  const enter = async () => {
    cleanErro();
    removeErrors();
    if (!isOnline) return addError({ message: CONNECTION_ERROR });
    if (isEntering.current) return;

    isEntering.current = true;
    onSignInPress();
    await leaveSession().catch(() => undefined);
    logEvent('onboarding_click', { action: 'login' });
    const hasUnlocked = await unlockSavedAccounts();
    isEntering.current = false;

    if (!isFocused()) return;
    if (hasUnlocked) navigate('onboarding/switch-saved-users');
    else {
      const params = { wantsToSignIn: true };
      reset({ index: 0, routes: [{ name: 'onboarding/login', params }] });
    }
  };

  return { createAccount, enter };
}
