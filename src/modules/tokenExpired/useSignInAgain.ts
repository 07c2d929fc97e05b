import { useState } from 'react';
import { onSignInPress } from '@/analytics';
import { useSavedAccountAccess } from '@/biometrics';
import { CONNECTION_ERROR, useInitializingAccess } from '@/connectivity';
import { MODULE, ONBOARDING_SCREEN } from '@/modules/routes';
import { useNavigation } from '@/navigation';
import { startOver, useAuthService } from '@/session';
import { useStatus } from '@/status';

/** The way back in: a saved account with the device's biometrics, otherwise the password. */
export function useSignInAgain() {
  const [isBusy, setIsBusy] = useState(false);
  const [, { cleanErro }] = useAuthService();
  const { isOnline } = useInitializingAccess();
  const { addError } = useStatus();
  const { navigate, reset } = useNavigation();
  const { unlockSavedAccounts } = useSavedAccountAccess();

  const signInAgain = async () => {
    cleanErro();
    if (!isOnline) return addError({ message: CONNECTION_ERROR });

    setIsBusy(true);
    onSignInPress();
    await startOver();
    if (await unlockSavedAccounts()) {
      navigate(MODULE.ONBARDING, { screen: ONBOARDING_SCREEN.SWITCH_SAVED_USERS });
    } else {
      const params = { screen: ONBOARDING_SCREEN.LOGIN };
      reset({ index: 0, routes: [{ name: MODULE.ONBARDING, params }] });
    }
    setIsBusy(false);
  };

  return { signInAgain, isBusy };
}
