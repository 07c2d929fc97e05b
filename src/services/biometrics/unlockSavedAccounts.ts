import { SavedUserBiometricsSchema, SavedUserSchema, select } from '@/services/database';
import { verifyBiometrics } from './verifyBiometrics';

/**
 * Whether to offer the accounts that are kept on this device instead of asking for a password. Asks for
 * the biometrics only where there is an account to offer. Never fails.
 */
export async function unlockSavedAccounts(): Promise<boolean> {
  try {
    const records = await select(SavedUserBiometricsSchema);
    if (!records?.some(({ isBiometricActive }) => isBiometricActive)) return false;
    return Boolean((await select(SavedUserSchema))?.length) && (await verifyBiometrics());
  } catch {
    // A device without a sensor fails: that too leads to the password.
    return false;
  }
}
