import type { ApolloClient } from '@apollo/client';
import { useCallback } from 'react';
import type { Complete } from '@/records/given';
import type { AccountStatement } from '@/records/wallet';
import { createAhead, createQuestion, useAnswer, withoutGaps } from '@/services/graphql';
import type { VariablesOf } from '@/services/graphql/schemas';
import { QUERY_EXTRACT_VORNABENEFITS_BY_BENEFICIARY as QUERY } from './documents';

export type ExtractRequest = {
  /** Start and end of the period, with time. By default all entries are loaded. */
  starts?: string;
  ends?: string;
  page?: number;
  /** Loads only the entries of this balance. */
  balanceId?: string | null;
  /** The greatest number of entries; 100 by default. */
  limitPage?: number;
};

/** The statement of the wallet, the newest entries first. */
export function useVornaBenefitsExtract() {
  const { value, isLoading, hasFailed, ask } = useAnswer(question);
  return {
    loadingExtract: isLoading,
    errorExtract: hasFailed,
    dataExtract: value,
    getExtract: useCallback((request: ExtractRequest) => ask(variablesOf(request)), [ask]),
  };
}

/**
 * Loads the statement anew. It never gives a stored answer, and fails if there is none. Single fields may
 * have failed, and whole entries. These are null.
 */
export async function readExtract(client: ApolloClient, request: ExtractRequest) {
  const variables = variablesOf(request);
  const { data, error } = await client.query({
    query: QUERY,
    variables,
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
  });
  if (!data || (error && !data.VornaWallet_accountStatements))
    throw new Error('The statement could not be read');
  return data.VornaWallet_accountStatements ?? [];
}

/** Sends the request before the screen that needs the statement opens. */
export const askExtractAhead = (client: ApolloClient, request: ExtractRequest) =>
  ahead.ask(client, variablesOf(request));

const ahead = createAhead(QUERY);

const variablesOf = ({
  starts = '',
  ends = '',
  page,
  balanceId,
  limitPage,
}: ExtractRequest): VariablesOf<typeof QUERY> => ({
  startPeriod: starts,
  endPeriod: ends,
  ...(page && { page }),
  ...(balanceId && { balanceId }),
  limit: limitPage || 100,
});

const question = createQuestion(QUERY, {
  ahead,
  read: ({ VornaWallet_accountStatements: entries }) =>
    withoutGaps(entries satisfies Complete<readonly AccountStatement[], typeof entries>),
  readIncomplete: (data) => {
    const entries = withoutGaps(data.VornaWallet_accountStatements);
    // A movement of money says nothing without its amount. A request for the incentive may have none yet.
    const shown = entries.filter(
      ({ transactionValue, incentiveStatus }) => transactionValue !== null || incentiveStatus,
    );
    return shown.length > 0 ? shown : undefined;
  },
  // A different month or limit is a different list, so everything except the page is compared.
  about: ({ balanceId, startPeriod, endPeriod, limit }) =>
    [balanceId, startPeriod, endPeriod, limit].join(),
  takesStored: true,
});
