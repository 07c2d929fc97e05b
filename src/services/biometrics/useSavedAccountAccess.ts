import { useEffect } from 'react';
import { SavedUserSchema, select } from '@/services/database';
import { useBiometry } from './useBiometry';
import { useSavedUserBiometrics } from './useSavedUserBiometrics';

/** Whether to offer the accounts that are kept on this device instead of asking for a password. */
export function useSavedAccountAccess() {
  const { verifyBiometrics } = useBiometry({ onMount: false });
  const { getLastUserSavedBiometrics, usersBiometrics } = useSavedUserBiometrics({
    loadCurrentUserOnMount: false,
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen is first shown
  useEffect(() => {
    getLastUserSavedBiometrics();
  }, []);

  /** Asks for the biometrics only where there is an account to offer. Never fails. */
  const unlockSavedAccounts = async (): Promise<boolean> => {
    try {
      if (!usersBiometrics || !(await select(SavedUserSchema))?.length) return false;
      return await verifyBiometrics();
    } catch {
      // A device without a sensor fails: that too leads to the password.
      return false;
    }
  };

  return { unlockSavedAccounts };
}
