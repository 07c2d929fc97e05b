import { useEffect, useState } from 'react';
import { getItem } from '@/services/storage';

/** Whether the login offers biometrics when it opens. */
export function useBiometricLoginOffer(): boolean {
  const [isOffered, setIsOffered] = useState(false);

  useEffect(() => {
    mayRenewByBiometrics().then(setIsOffered, () => undefined);
  }, []);

  return isOffered;
}

/**
 * Whether biometrics may renew the session of the stored refresh token: the person has switched them on,
 * and the last renewal has not failed.
 */
export async function mayRenewByBiometrics(): Promise<boolean> {
  const isActive = (await getItem('biometryActive')) === 'true';
  return isActive && ((await getItem('viewBiometricLogin')) ?? 'true') === 'true';
}
