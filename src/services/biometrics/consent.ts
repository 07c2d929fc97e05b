import { decodeJWT, getToken } from '@/services/identity-provider';
import { getItem, setItem } from '@/services/storage';

const ACTIVE = 'biometryActive';
/** The profile id of who switched it on; absent while that is whoever is signed in. */
const OWNER = 'biometryOwner';
/** Consents of which nobody noted the owner. */
const NOBODY = 'nobody';

const isActive = async () => (await getItem(ACTIVE)) === 'true';

const profileIdIn = (token: string) => decodeJWT(token)?.sub ?? '';

/** The app's security settings: the signed-in person wants biometric sign-in, or no longer. */
export async function switchBiometry(isOn: boolean): Promise<void> {
  const token = await getToken();
  if (token) await setItem(OWNER, profileIdIn(token));
  await setItem(ACTIVE, String(isOn));
  // While somebody else had it on, the next sign-in was not to offer it.
  if (isOn) await setItem('viewBiometricLogin', 'true');
}

/** Whether the signed-in person has switched it on. Somebody else's consent is none. */
export async function isBiometrySwitchedOn(): Promise<boolean> {
  if (!(await isActive())) return false;
  const [owner, token] = [await getItem(OWNER), await getToken()];
  return !owner || !token || owner === profileIdIn(token);
}

/**
 * For a sign-in by password, from which on the phone renews this session: whether the phone's
 * biometrics may open it.
 */
export async function mayOpenByBiometrics(token: string): Promise<boolean> {
  if (!(await isActive())) return true;
  const owner = await getItem(OWNER);
  if (!owner) await setItem(OWNER, NOBODY);
  return Boolean(owner) && owner === profileIdIn(token);
}
