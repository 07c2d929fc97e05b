import { useApolloClient } from '@apollo/client/react';
import { useCallback, useRef } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useFocusEffect } from '@/services/navigation';
import { completeRefunds } from './sendRefund';

/**
 * Completes requests that could not be finished, each time the user returns to the screen. Gives a function
 * that waits until it's known what has become of them.
 */
export function useRefundCompletion() {
  const client = useApolloClient();
  const [{ beneficiary }] = useBeneficiaryService();
  const running = useRef<Promise<void>>(undefined);
  useFocusEffect(
    useCallback(() => {
      running.current = completeRefunds(client, beneficiary).catch(() => undefined);
    }, [client, beneficiary]),
  );
  return useCallback(() => running.current, []);
}
