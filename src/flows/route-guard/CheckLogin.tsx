import { useEffect, useRef } from 'react';
import {
  onLoginFailedDecodedToken,
  onLoginFailedExpiredToken,
  onLoginFailedNoTokenFound,
  onLoginFailedRetrieveToken,
} from '@/analytics';
import { getTokenFromStorage } from '@/identity-provider';
import { useNavigation } from '@/navigation';
import { decodedToken } from '@/session';

type Props = { onSuccess: () => void; onFail?: () => void };

const screen = 'CheckLogin';
const doNothing = () => undefined;

/** Draws nothing. Looks at the stored session each time it is drawn. */
export const CheckLogin = ({ onSuccess, onFail = doNothing }: Props) => {
  const { navigate } = useNavigation();
  const hasReportedExpiry = useRef(false);

  const check = async () => {
    switch (await readSession()) {
      case 'valid':
        return onSuccess();
      case 'missing':
        return onFail();
      case 'expired':
        // The screen stays below the one that tells of the expiry, which opens once.
        if (hasReportedExpiry.current) return;
        hasReportedExpiry.current = true;
        onLoginFailedExpiredToken({ risk: 'low', message: 'expired token', screen });
        return navigate('tokenExpired');
    }
  };

  // No dependencies on purpose: a token taken away while the screen is open counts as well.
  useEffect(() => {
    check();
  });

  return null;
};

async function readSession(): Promise<'valid' | 'missing' | 'expired'> {
  try {
    if (!(await getTokenFromStorage())) {
      onLoginFailedNoTokenFound({ risk: 'low', message: 'No token present', screen });
      return 'missing';
    }
  } catch (failure) {
    const message = `Error retrieving token from storage error: ${textOf(failure)}`;
    onLoginFailedRetrieveToken({ risk: 'medium', message, screen });
    return 'missing';
  }

  try {
    const { exp } = await decodedToken();
    return Date.now() > Number(exp) * 1000 ? 'expired' : 'valid';
  } catch (failure) {
    const message = `Error decoding token error: ${textOf(failure)}`;
    onLoginFailedDecodedToken({ risk: 'medium', message, screen });
    return 'missing';
  }
}

const textOf = (failure: unknown) => (failure instanceof Error ? failure.message : String(failure));
