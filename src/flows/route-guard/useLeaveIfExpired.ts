import { useCallback } from 'react';
import { useNavigation } from '@/services/navigation';
import { readSession, reportExpiry } from '@/services/session';

/**
 * After a refusal: leads to a new sign-in if the session has ended, as trying again would not help,
 * and tells whether it has.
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
