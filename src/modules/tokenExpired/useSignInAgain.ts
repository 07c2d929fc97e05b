import { useEffect, useState } from 'react';
import { onSignInPress } from '@/analytics';
import { useBiometry, useSavedUserBiometrics } from '@/biometrics';
import { CONNECTION_ERROR, useInitializingAccess } from '@/connectivity';
import { SavedUserSchema, select } from '@/database';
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
  const { getLastUserSavedBiometrics, usersBiometrics } = useSavedUserBiometrics({
    loadCurrentUserOnMount: false,
  });
  const { verifyBiometrics } = useBiometry({ onMount: false });

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen is first shown
  useEffect(() => {
    getLastUserSavedBiometrics();
  }, []);

  const canUseSavedAccount = async () => {
    const accounts = await select(SavedUserSchema);
    if (!accounts?.length || !usersBiometrics) return false;
    return verifyBiometrics();
  };

  const signInAgain = async () => {
    cleanErro();
    if (!isOnline) return addError({ message: CONNECTION_ERROR });

    setIsBusy(true);
    onSignInPress();
    await startOver();
    // A device without a sensor fails: that too leads to the password.
    if (await canUseSavedAccount().catch(() => false)) {
      navigate(MODULE.ONBARDING, { screen: ONBOARDING_SCREEN.SWITCH_SAVED_USERS });
    } else {
      const params = { screen: ONBOARDING_SCREEN.LOGIN };
      reset({ index: 0, routes: [{ name: MODULE.ONBARDING, params }] });
    }
    setIsBusy(false);
  };

  return { signInAgain, isBusy };
}
