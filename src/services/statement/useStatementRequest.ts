import type { ApolloClient, ErrorLike } from '@apollo/client';
import { useCallback } from 'react';
import type { Complete } from '@/records/given';
import type { CardStatement } from '@/records/statement';
import { useAppState } from '@/services/app-state';
import { createAhead, useNewestRequest, useSendQuery } from '@/services/graphql';
import type { ResultOf, VariablesOf } from '@/services/graphql/schemas';
import { setItem } from '@/services/storage';
import { useLatest } from '@/services/timing';
import { QUERY_STATEMENT_BENEFICIARY_BY_CARD as QUERY } from './documents';

export type StatementVariables = VariablesOf<typeof QUERY>;

/** The request of a home: the credit, and the purchases of the three newest cycles. */
export const lastStatement = (cardNumber: string): StatementVariables => ({
  cardNumber,
  pagination: { first: 3, after: null },
});

/** Sends the request of the home before the home opens. */
export const askStatementAhead = (client: ApolloClient, cardNumber: string) =>
  ahead.ask(client, lastStatement(cardNumber));

/** The gateway's answer for the requested card. */
export type StatementResult = {
  readonly data?: ResultOf<typeof QUERY>;
  readonly error?: ErrorLike;
};

type StatementAnswer = {
  readonly result: StatementResult;
  /** Undefined if the request failed. For a card without purchases it has only the card's number. */
  readonly statement?: CardStatement;
  readonly hasFailed: boolean;
  /** Whether it is a stored answer, which may have less data than the app has already. */
  readonly isStored?: boolean;
};

/**
 * Loads the statement of a card and shares it with all screens. If the request fails, the last successful
 * answer for the same card is used. Gives undefined if the caller has sent a newer request meanwhile.
 */
export function useStatementRequest() {
  const run = useSendQuery(QUERY, { ahead });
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
      received satisfies Complete<CardStatement, typeof received>;
      const hasFailed = Boolean(result.error) || received === undefined;
      if (hasFailed) saveStatementError(true);
      if (hasFailed && !(received && isUsable(received))) return { result, hasFailed };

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

/**
 * Whether an answer can be shown although fields have failed. A missing balance or price would read
 * "R$ 0,00", and cycles without their purchases would seem to have none.
 */
const isUsable = (statement: CardStatement): boolean =>
  typeof statement.credit?.balance === 'number' &&
  [statement, ...(statement.dependents ?? [])].every((member) =>
    member?.cycles?.edges?.every((cycle) =>
      cycle?.node?.purchases?.edges?.every((purchase) => purchase?.node?.payment?.total !== null),
    ),
  );

const ahead = createAhead(QUERY);

const cardOf = ({ cardNumber }: Partial<StatementVariables>) => cardNumber;
