import { decodeJWT, getToken } from '@/services/identity-provider';
import { getItem, setItem } from '@/services/storage';

const ACTIVE = 'biometryActive';
/** The key for the profile id of the person who turned it on. Missing: it's the signed-in person. */
const OWNER = 'biometryOwner';
/** The owner of a consent that an earlier version stored without its owner. */
const NOBODY = 'nobody';

const isActive = async () => (await getItem(ACTIVE)) === 'true';

const profileIdIn = (token: string) => decodeJWT(token)?.sub ?? '';

/** Turns biometric sign-in on or off for the signed-in person. */
export async function switchBiometry(isOn: boolean): Promise<void> {
  const token = await getToken();
  if (token) await setItem(OWNER, profileIdIn(token));
  await setItem(ACTIVE, String(isOn));
  // The sign-in doesn't offer biometrics after another person had them on. Now it may again.
  if (isOn) await setItem('viewBiometricLogin', 'true');
}

/** Whether the signed-in person has turned it on. The consent of another person doesn't count. */
export async function isBiometrySwitchedOn(): Promise<boolean> {
  if (!(await isActive())) return false;
  const [owner, token] = [await getItem(OWNER), await getToken()];
  return !owner || !token || owner === profileIdIn(token);
}

/**
 * Whether the phone's biometrics may open the session that a sign-in by password has just created, and
 * which the phone renews from now on.
 */
export async function mayOpenByBiometrics(token: string): Promise<boolean> {
  if (!(await isActive())) return true;
  const owner = await getItem(OWNER);
  if (!owner) await setItem(OWNER, NOBODY);
  return Boolean(owner) && owner === profileIdIn(token);
}
