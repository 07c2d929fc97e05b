import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { askStatementAhead } from '@/services/statement';
import { askCardsAhead, askExtractAhead } from '@/services/wallet';
import { lastEntries } from './questions';

type Person = {
  cardNumber?: string | null;
  isPharmacyAuthorized: boolean;
  isBeneficiaryVorna: boolean;
};

/**
 * Asks for what the home shows first while the way there still takes its time. The home takes the
 * answers over, and asks again for those that have failed.
 */
export function useHomeAhead() {
  const client = useApolloClient();
  return useCallback(
    ({ cardNumber, isPharmacyAuthorized, isBeneficiaryVorna }: Person) => {
      if (isPharmacyAuthorized && cardNumber) askStatementAhead(client, cardNumber);
      if (isBeneficiaryVorna) {
        askExtractAhead(client, lastEntries);
        askCardsAhead(client);
      }
    },
    [client],
  );
}
