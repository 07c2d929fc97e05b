import { SavedUserBiometricsSchema, SavedUserSchema, select } from '@/services/database';
import { verifyBiometrics } from './verifyBiometrics';

/**
 * Whether to offer the accounts stored on this phone, so that no password is needed. If there are some,
 * it first asks for the biometrics. Never fails.
 */
export async function unlockSavedAccounts(): Promise<boolean> {
  try {
    const records = await select(SavedUserBiometricsSchema);
    if (!records?.some(({ isBiometricActive }) => isBiometricActive)) return false;
    return Boolean((await select(SavedUserSchema))?.length) && (await verifyBiometrics());
  } catch {
    // On phones without a sensor the check fails, and the app asks for the password.
    return false;
  }
}
