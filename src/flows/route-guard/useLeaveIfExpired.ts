import { useCallback } from 'react';
import { useNavigation } from '@/services/navigation';
import { readSession, reportExpiry } from '@/services/session';

/**
 * Call it after a refused request, or before several that would all be refused. If the session has ended,
 * it opens the sign-in and gives true, because trying again would not help.
 */
export function useLeaveIfExpired() {
  const { navigate } = useNavigation();
  return useCallback(async () => {
    if ((await readSession()).session !== 'expired') return false;
    reportExpiry();
    navigate('tokenExpired');
    return true;
  }, [navigate]);
}
