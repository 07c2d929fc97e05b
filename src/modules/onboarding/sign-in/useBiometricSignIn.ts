import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { logEvent } from '@/services/analytics';
import { useBiometry } from '@/services/biometrics';
import { storeToken } from '@/services/identity-provider';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { getItem, setItem } from '@/services/storage';
import { MUTATION_REFRESH_TOKEN } from '../documents';
import { mayRenewByBiometrics } from './useBiometricLoginOffer';

/**
 * Asks for the phone's biometrics, renews the last session and calls `onRenewed`. With `startsByItself` it
 * does so as soon as the screen opens, unless the person has already opened another screen.
 */
export function useBiometricSignIn(onRenewed: () => Promise<void>, startsByItself: boolean) {
  const [isRunning, setIsRunning] = useState(false);
  const [isRenewing, setIsRenewing] = useState(false);
  const [isOffered, setIsOffered] = useState(true);
  const hasStarted = useRef(false);
  const isGone = useRef(false);
  const client = useApolloClient();
  const { verifyBiometrics } = useBiometry({ onMount: false });
  const { addWarning } = useStatus();
  const { isFocused } = useNavigation();

  const renewSession = async () => {
    // Another person may have signed in since the button was shown, so the refresh token may be theirs.
    if (!(await mayRenewByBiometrics())) throw new Error('The session is not for biometrics');
    const refresh_token = await getItem('refreshToken');
    const { data } = await client.mutate({
      mutation: MUTATION_REFRESH_TOKEN,
      variables: { input: { refresh_token } },
      // The request uses up the old refresh token, so the answer is needed even after a sign-out.
      context: { outlivesSession: true },
    });
    const renewed = data?.SSO_OAUTH_refreshToken;
    if (!renewed?.access_token || !renewed.refresh_token)
      throw new Error('The session was not renewed');
    // Another person may have signed in meanwhile.
    if ((await getItem('refreshToken')) !== refresh_token) throw new Error('The session is over');
    await setItem('refreshToken', renewed.refresh_token);
    if (!isGone.current) await storeToken(renewed.access_token);
  };

  const askForPassword = async () => {
    setIsOffered(false);
    await setItem('viewBiometricLogin', 'false').catch(() => undefined);
    addWarning({
      message: 'Refaça o login utilizando suas credenciais de acesso.',
      closeOption: true,
    });
  };

  const signInByBiometrics = async () => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    setIsRunning(true);
    const isConfirmed = await verifyBiometrics().catch(() => false);
    if (isConfirmed && !isGone.current) {
      setIsRenewing(true);
      const isRenewed = await renewSession().then(
        () => true,
        () => false,
      );
      // A person who has left the screen meanwhile is not signed in.
      if (isGone.current) return;
      if (isRenewed) await onRenewed();
      else await askForPassword();
      setIsRenewing(false);
    }
    setIsRunning(false);
    hasStarted.current = false;
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, when the screen opens
  useEffect(() => {
    isGone.current = false;
    if (startsByItself && isFocused()) signInByBiometrics().then(logNudge);
    return () => {
      isGone.current = true;
    };
  }, []);

  return { signInByBiometrics, isRunning, isRenewing, isOffered };
}

async function logNudge() {
  const count = await getItem('loginWithPassword').catch(() => null);
  logEvent('biometric_nudge_snooze', { password_prompt_count: count ?? '0' });
}
