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
      const usable = received && hasFailed ? readIncomplete(received) : received;
      if (!usable && hasFailed) return { result, hasFailed };

      const statement = { ...usable, cardNumber };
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
 * Takes what screens can show out of a statement in which some fields have failed. Gives undefined if the
 * balance has failed, because screens would show "R$ 0,00". Leaves out all purchases if some of them or
 * their prices have failed, because the totals would be wrong.
 */
function readIncomplete(statement: CardStatement): CardStatement | undefined {
  if (typeof statement.credit?.balance !== 'number') return undefined;
  const isListed = [statement, ...(statement.dependents ?? [null])].every((member) =>
    member?.cycles?.edges?.every((cycle) =>
      cycle?.node?.purchases?.edges?.every(
        (purchase) => typeof purchase?.node?.payment?.total === 'number',
      ),
    ),
  );
  return isListed ? statement : { ...statement, cycles: null, dependents: null };
}

const ahead = createAhead(QUERY);

const cardOf = ({ cardNumber }: Partial<StatementVariables>) => cardNumber;
