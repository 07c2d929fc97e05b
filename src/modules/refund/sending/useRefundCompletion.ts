import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useFocusEffect } from '@/services/navigation';
import { completeRefunds } from './sendRefund';

/** Each time the screen comes to the front, the gateway gets what it still lacks of accepted requests. */
export function useRefundCompletion() {
  const client = useApolloClient();
  const [{ beneficiary }] = useBeneficiaryService();
  useFocusEffect(
    useCallback(() => {
      completeRefunds(client, beneficiary).catch(() => undefined);
    }, [client, beneficiary]),
  );
}
