import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useFocusEffect } from '@/services/navigation';
import { completeRefunds } from './sendRefund';

/** Sends the missing parts of accepted requests each time the user returns to the screen. */
export function useRefundCompletion() {
  const client = useApolloClient();
  const [{ beneficiary }] = useBeneficiaryService();
  useFocusEffect(
    useCallback(() => {
      completeRefunds(client, beneficiary).catch(() => undefined);
    }, [client, beneficiary]),
  );
}
