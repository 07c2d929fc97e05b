import type { ApolloClient, ErrorLike } from '@apollo/client';
import { useCallback } from 'react';
import type { CardStatement } from '@/records/statement';
import { useAppState } from '@/services/app-state';
import { createAhead, useNetworkFallbackQuery, useNewestRequest } from '@/services/graphql';
import type { ResultOf, VariablesOf } from '@/services/graphql/schemas';
import { setItem } from '@/services/storage';
import { useLatest } from '@/services/timing';
import { QUERY_STATEMENT_BENEFICIARY_BY_CARD as QUERY } from './documents';

export type StatementVariables = VariablesOf<typeof QUERY>;

/** What a home asks for: the credit, and the purchases of the card's first three cycles. */
export const lastStatement = (cardNumber: string): StatementVariables => ({
  cardNumber,
  pagination: { first: 3, after: null },
});

/** Asks for what a home will ask for, while the way there still takes its time. */
export const askStatementAhead = (client: ApolloClient, cardNumber: string) =>
  ahead.ask(client, lastStatement(cardNumber));

/** What the gateway has said, as it said it; an answer about another card is none. */
export type StatementResult = {
  readonly data?: ResultOf<typeof QUERY>;
  readonly error?: ErrorLike;
};

type StatementAnswer = {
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
  const [run] = useNetworkFallbackQuery(QUERY, { ahead });
  const ask = useNewestRequest(run, cardOf);
  const { statement: shared, saveStatementData, saveStatementError } = useAppState();
  const known = useLatest(shared);

  return useCallback(
    async (variables: StatementVariables): Promise<StatementAnswer | undefined> => {
      saveStatementError(null);
      const answer = await ask(variables);
      if (!answer) return undefined;

      const { isStored, ...result } = answer;
      const { cardNumber } = variables;
      const received = result.data?.Statement_beneficiaryByCard;
      const hasFailed = Boolean(result.error) || received === undefined;
      if (hasFailed) saveStatementError(true);
      if (!received && hasFailed) return { result, hasFailed };

      const statement = { ...received, cardNumber };
      if (!isStored || known.current.cardNumber !== cardNumber) {
        saveStatementData(statement);
        setItem('statement-data', JSON.stringify(statement)).catch(() => undefined);
      }
      return { result, statement, hasFailed, isStored };
    },
    [ask, known, saveStatementData, saveStatementError],
  );
}

const ahead = createAhead(QUERY);

const cardOf = ({ cardNumber }: Partial<StatementVariables>) => cardNumber;
