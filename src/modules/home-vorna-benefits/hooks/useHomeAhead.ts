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
 * Sends the first requests of the home before it opens. The home uses the answers and repeats only the
 * requests that have failed.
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
