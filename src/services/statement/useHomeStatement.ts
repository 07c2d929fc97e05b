import { useCallback, useEffect, useState } from 'react';
import type { CardStatement } from '@/records/statement';
import { useExtractRules } from '@/services/beneficiary';
import { useStatus } from '@/services/status';
import { useStatement, useStatementError } from './accessors';
import { findSpecialLimit } from './specialCredits';
import { type StatementVariables, useStatementRequest } from './useStatementRequest';

/**
 * Loads the statement for a home, which also settles what the statement's headers may show.
 * `statementData` keeps the last statement of the card while another load runs or has failed.
 */
export function useHomeStatement() {
  const request = useStatementRequest();
  const { addError } = useStatus();
  const { saveExtractFeatureToggle } = useExtractRules();
  const { statementError, saveStatementError } = useStatementError();
  const { hasSpecialLimitPelmaroska, checkSpecialLimitPelmaroska } = useStatement();
  const [loading, setLoading] = useState(false);
  const [statementLoaded, setStatementLoaded] = useState(false);
  const [statementData, setStatementData] = useState<CardStatement>();
  const [isStored, setIsStored] = useState(false);

  useEffect(() => saveStatementError(false), [saveStatementError]);

  const getStatement = useCallback(
    async ({ variables }: { variables: StatementVariables }) => {
      setLoading(true);
      setStatementLoaded(false);
      setStatementData((known) => (known?.cardNumber === variables.cardNumber ? known : undefined));
      const answer = await request(variables);
      if (!answer) return;

      if (answer.hasFailed) addError({ message: 'Ocorreu um erro ao recuperar seu saldo.' });
      const { statement } = answer;
      setIsStored(answer.isStored === true);
      if (statement) {
        if (statement.features) saveExtractFeatureToggle(statement.features);
        if (statement.credit?.specialCredit) {
          checkSpecialLimitPelmaroska(Boolean(findSpecialLimit(statement.credit)));
        }
        setStatementData(statement);
        setStatementLoaded(true);
      }
      setLoading(false);
    },
    [request, addError, saveExtractFeatureToggle, checkSpecialLimitPelmaroska],
  );

  return {
    getStatement,
    loading,
    statementData,
    statementLoaded,
    statementError,
    /** The last request has failed, and an earlier answer stands in. */
    isStored,
    hasSpecialLimitPelmaroska,
  };
}
