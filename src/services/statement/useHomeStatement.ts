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

/** Loads the statement for the home, and with it what the headers of the statement may show. */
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
    /** The result. During a new request and after a failure it has the last data of the same card. */
    statementData: { data, error, loading },
    statementLoaded,
    setStatementLoaded,
    statementError,
    /** Whether the last request failed and the data are those of an earlier answer. */
    isStored,
    hasSpecialLimitPelmaroska,
    checkSpecialLimitPelmaroska,
  };
}
