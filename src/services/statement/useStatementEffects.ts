/*
 * Loads a card's statement on demand and keeps the outcome in this hook's own state, next to an
 * error flag read through an accessor. A call reports the request as an event, waits for the
 * request hook, then sets the result and the failure flag, and after that the statement if there
 * is one. Loading stays on from the request until its answer has been handled.
 */
import { useCallback, useState } from 'react';
import type { Beneficiary } from '@/records/beneficiary';
import type { CardStatement } from '@/records/statement';
import { useStatementError } from './accessors';
import { getPurchases, handleGetPurchases } from './events';
import { type StatementResult, useStatementRequest } from './useStatementRequest';

/** Loads the statement with as many cycles as the screen needs. */
export function useStatementEffects() {
  const request = useStatementRequest();
  const { statementError } = useStatementError();
  const [loading, setLoading] = useState(false);
  const [statementResponse, setResponse] = useState<CardStatement | null>(null);
  const [result, setResult] = useState<StatementResult>({});
  const [hasFailed, setHasFailed] = useState(false);

  const getStatementFromApi = useCallback(
    async (beneficiary: Beneficiary, first: number) => {
      const cardNumber = beneficiary.activeCard?.number;
      if (!cardNumber) return;
      getPurchases({
        query: 'QUERY_STATEMENT_BENEFICIARY_BY_CARD',
        first,
        cardNumber,
        trigger: 'graphql_caller',
        message: 'Solicitando dados de extrato para API .',
      });
      setLoading(true);
      const answer = await request({ cardNumber, pagination: { first, after: null } });
      // No answer means that a newer call has replaced this one, so loading stays on for that call
      // to end.
      if (!answer) return;
      setResult(answer.result);
      setHasFailed(answer.hasFailed || answer.isStored === true);

      if (answer.hasFailed) {
        handleGetPurchases({ trigger: 'graphql_error', message: 'Erro ao processar a query.' });
      }
      const { statement, isStored } = answer;
      if (statement) {
        handleGetPurchases({
          trigger: 'graphql_success',
          message: 'Extrato de usuário carregado com sucesso.',
        });
        // A stored answer may have fewer cycles, say three where six are shown, so it doesn't
        // replace a statement of the same card.
        setResponse((known) => (isStored && known?.cardNumber === cardNumber ? known : statement));
      }
      setLoading(false);
    },
    [request],
  );

  return {
    loading,
    /** Whether the last request failed. */
    hasFailed,
    getStatementFromApi,
    statementError,
    statementResponse,
    statementQueryResponse: { ...result, loading },
  };
}
