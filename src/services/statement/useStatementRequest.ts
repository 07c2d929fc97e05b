import type { ErrorLike } from '@apollo/client';
import { useCallback } from 'react';
import type { CardStatement } from '@/records/statement';
import { useAppState } from '@/services/app-state';
import { useNetworkFallbackQuery } from '@/services/graphql';
import type { ResultOf, VariablesOf } from '@/services/graphql/schemas';
import { setItem } from '@/services/storage';
import { useLatest } from '@/services/timing';
import { QUERY_STATEMENT_BENEFICIARY_BY_CARD as QUERY } from './documents';

export type StatementVariables = VariablesOf<typeof QUERY>;

/** What the gateway has said, as it said it; an answer about another card is none. */
export type StatementResult = {
  readonly data?: ResultOf<typeof QUERY>;
  readonly error?: ErrorLike;
};

export type StatementAnswer = {
  readonly result: StatementResult;
  /** Holds the card's number alone for a card that has nothing yet; absent when the request failed. */
  readonly statement?: CardStatement;
  readonly hasFailed: boolean;
  /** It was kept from an earlier time, and may hold less than what is known by now. */
  readonly isStored?: boolean;
};

/**
 * Asks for a card's statement, which all screens then see. The last good answer stands in for a
 * failed request, unless it is another card's. There is no answer when a newer request of the same
 * caller has taken its place.
 */
export function useStatementRequest() {
  const [run] = useNetworkFallbackQuery(QUERY);
  const { statement: shared, saveStatementData, saveStatementError } = useAppState();
  const known = useLatest(shared);

  return useCallback(
    async (variables: StatementVariables): Promise<StatementAnswer | undefined> => {
      saveStatementError(null);
      const answer = await run({ variables }).catch(() => undefined);
      if (!answer) return undefined;

      const { cardNumber } = variables;
      const isOfThisCard = answer.variables?.cardNumber === cardNumber;
      const result = isOfThisCard
        ? { data: answer.data, error: answer.error }
        : { error: answer.failure };
      const received = result.data?.Statement_beneficiaryByCard;
      const hasFailed = Boolean(answer.error) || received === undefined;
      if (hasFailed) saveStatementError(true);
      if (!received && hasFailed) return { result, hasFailed };

      const statement = { ...received, cardNumber };
      const { isStored } = answer;
      if (!isStored || known.current.cardNumber !== cardNumber) {
        saveStatementData(statement);
        setItem('statement-data', JSON.stringify(statement)).catch(() => undefined);
      }
      return { result, statement, hasFailed, isStored };
    },
    [run, known, saveStatementData, saveStatementError],
  );
}
