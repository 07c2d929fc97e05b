import { useEffect, useRef } from 'react';
import { useNavigation } from '@/services/navigation';
import { readSession, reportExpiry } from '@/services/session';

type Props = { onSuccess: () => void; onFail?: () => void };

const doNothing = () => undefined;

/** Draws nothing. Looks at the stored session each time it is drawn. */
export const CheckLogin = ({ onSuccess, onFail = doNothing }: Props) => {
  const { navigate } = useNavigation();
  const hasReportedExpiry = useRef(false);

  const check = async () => {
    const { session } = await readSession();
    switch (session) {
      case 'valid':
        return onSuccess();
      case 'missing':
      case 'unreadable':
        return onFail();
      case 'expired':
        // The screen stays below the one that tells of the expiry, which opens once.
        if (hasReportedExpiry.current) return;
        hasReportedExpiry.current = true;
        reportExpiry();
        return navigate('tokenExpired');
    }
  };

  // No dependencies on purpose: a token taken away while the screen is open counts as well.
  useEffect(() => {
    check();
  });

  return null;
};
