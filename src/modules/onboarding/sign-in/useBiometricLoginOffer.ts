import { useEffect, useState } from 'react';
import { getItem } from '@/services/storage';

/** Whether this device signs in by biometrics: switched on, and the last renewal did not fail. */
export function useBiometricLoginOffer(): boolean {
  const [isOffered, setIsOffered] = useState(false);

  useEffect(() => {
    const read = async () => {
      const isActive = (await getItem('biometryActive')) === 'true';
      const isAllowed = ((await getItem('viewBiometricLogin')) ?? 'true') === 'true';
      setIsOffered(isActive && isAllowed);
    };
    read().catch(() => undefined);
  }, []);

  return isOffered;
}
