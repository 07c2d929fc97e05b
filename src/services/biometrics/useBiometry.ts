import { useEffect, useMemo, useState } from 'react';
import { setItem } from '@/services/storage/plain';
import { biometryEvent } from './biometryEvent';
import { isBiometrySwitchedOn } from './consent';
import { useSavedUserBiometrics } from './useSavedUserBiometrics';
import { verifyBiometrics as verify } from './verifyBiometrics';

/** Confirms the user by the device's biometrics, which its credential may replace. */
export const useBiometry = ({ onMount = false } = {}) => {
  const [success, setSuccess] = useState(false);
  const [error, setError] = useState('');
  const { currentUserBiometrics } = useSavedUserBiometrics();

  const actions = useMemo(() => {
    const finish = (message = '') => {
      setSuccess(!message);
      setError(message);
      return !message;
    };

    /** Asks the user, whatever the app's own switch says. Fails on a device without a sensor. */
    const verifyBiometrics = async () => {
      try {
        return finish((await verify()) ? '' : 'Autenticação falhou.');
      } catch (failure) {
        setSuccess(false);
        setError(failure instanceof Error ? failure.message : String(failure));
        throw failure;
      }
    };

    return {
      verifyBiometrics,
      /** The same, but only while biometric sign-in is switched on. */
      authAsync: async () =>
        (await isBiometrySwitchedOn())
          ? verifyBiometrics()
          : finish('Você precisa habilitar a biometria no App'),
      activeAsync: () => setItem('user.biometry', 'true'),
      removeAsync: () => setItem('user.biometry', 'false'),
      requestUserActivation: biometryEvent.biometryUserRequest.tell,
    };
  }, []);

  useEffect(() => {
    if (onMount) actions.authAsync().catch(() => undefined);
  }, [onMount, actions]);

  const hasPermission = currentUserBiometrics?.isBiometricActive === true;
  return { ...actions, hasPermission, success, error };
};
