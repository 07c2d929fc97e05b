import { useCallback } from 'react';
import { useStatementError, useStatementRequest } from '@/services/statement';
import { useCardsByAccountHolder, useVornaBenefitsExtract } from '@/services/wallet';
import { lastEntries, lastStatement } from './questions';

type Person = {
  cardNumber?: string | null;
  isPharmacyAuthorized: boolean;
  isBeneficiaryVorna: boolean;
};

/**
 * Asks for what the home shows first while the way there still takes its time. It is silent about
 * failures: the home asks again, and tells.
 */
export function useHomeAhead() {
  const askStatement = useStatementRequest();
  const { saveStatementError } = useStatementError();
  const { getExtract } = useVornaBenefitsExtract();
  const { getCardsByHolder } = useCardsByAccountHolder();

  return useCallback(
    ({ cardNumber, isPharmacyAuthorized, isBeneficiaryVorna }: Person) => {
      if (isPharmacyAuthorized && cardNumber) {
        askStatement(lastStatement(cardNumber)).then((answer) => {
          if (answer?.hasFailed) saveStatementError(false);
        });
      }
      if (isBeneficiaryVorna) {
        getExtract(lastEntries);
        getCardsByHolder();
      }
    },
    [askStatement, saveStatementError, getExtract, getCardsByHolder],
  );
}
