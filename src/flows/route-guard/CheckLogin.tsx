import { useEffect, useRef } from 'react';
import { useNavigation } from '@/services/navigation';
import { readSession, reportExpiry } from '@/services/session';

type Props = { onSuccess: () => void; onFail?: () => void };

const doNothing = () => undefined;

/** Checks the stored session whenever React draws this component. Shows nothing. */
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
        // The screen stays open below the one that says that the session has ended, which must open only once.
        if (hasReportedExpiry.current) return;
        hasReportedExpiry.current = true;
        reportExpiry();
        return navigate('tokenExpired');
    }
  };

  // Without dependencies on purpose, to notice a token that is removed while the screen is open.
  useEffect(() => {
    check();
  });

  return null;
};
