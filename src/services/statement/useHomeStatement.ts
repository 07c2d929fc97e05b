import { useCallback, useEffect, useState } from 'react';
import { useExtractRules } from '@/services/beneficiary';
import { useStatus } from '@/services/status';
import { useStatement, useStatementError } from './accessors';
import { findSpecialLimit } from './specialCredits';
import {
  type StatementResult,
  type StatementVariables,
  useStatementRequest,
} from './useStatementRequest';

/** Loads the statement for a home, which also settles what the statement's headers may show. */
export function useHomeStatement() {
  const request = useStatementRequest();
  const { addError } = useStatus();
  const { saveExtractFeatureToggle } = useExtractRules();
  const { statementError, saveStatementError } = useStatementError();
  const { hasSpecialLimitPelmaroska, checkSpecialLimitPelmaroska } = useStatement();
  const [loading, setLoading] = useState(false);
  const [statementLoaded, setStatementLoaded] = useState(false);
  const [{ data, error }, setResult] = useState<StatementResult & { cardNumber?: string }>({});
  const [isStored, setIsStored] = useState(false);

  useEffect(() => saveStatementError(false), [saveStatementError]);

  const getStatement = useCallback(
    async ({ variables }: { variables: StatementVariables }) => {
      setLoading(true);
      setStatementLoaded(false);
      const { cardNumber } = variables;
      setResult((known) => (known.cardNumber === cardNumber ? known : { cardNumber }));
      const answer = await request(variables);
      if (!answer) return;

      if (answer.hasFailed) addError({ message: 'Ocorreu um erro ao recuperar seu saldo.' });
      const { statement, result } = answer;
      setResult(({ data }) => ({ cardNumber, data: result.data ?? data, error: result.error }));
      setIsStored(answer.isStored === true);
      if (statement) {
        if (statement.features) saveExtractFeatureToggle(statement.features);
        if (statement.credit?.specialCredit) {
          checkSpecialLimitPelmaroska(Boolean(findSpecialLimit(statement.credit)));
        }
        setStatementLoaded(true);
      }
      setLoading(false);
    },
    [request, addError, saveExtractFeatureToggle, checkSpecialLimitPelmaroska],
  );

  return {
    getStatement,
    loading,
    /** The query's result, with what is known of the same card while newer is awaited or fails. */
    statementData: { data, error, loading },
    statementLoaded,
    setStatementLoaded,
    statementError,
    /** The last request has failed, and an earlier answer stands in. */
    isStored,
    hasSpecialLimitPelmaroska,
    checkSpecialLimitPelmaroska,
  };
}
