import type { ApolloClient } from '@apollo/client';
import { useCallback } from 'react';
import type { AccountStatement } from '@/records/wallet';
import {
  createAhead,
  createAnswers,
  type Question,
  useLastAnswer,
  useNetworkFallbackQuery,
  withoutGaps,
} from '@/services/graphql';
import type { VariablesOf } from '@/services/graphql/schemas';
import { QUERY_EXTRACT_VORNABENEFITS_BY_BENEFICIARY as QUERY } from './documents';

export type ExtractRequest = {
  /** Date-times; without them the whole time counts. */
  starts?: string;
  ends?: string;
  page?: number;
  /** Of this balance alone. */
  balanceId?: string | null;
  /** How many entries at most; 100 if left out. */
  limitPage?: number;
};

/** The wallet's statement, newest entries first. */
export function useVornaBenefitsExtract() {
  const [run] = useNetworkFallbackQuery(QUERY, { ahead });
  const { value, isLoading, hasFailed, ask } = useLastAnswer(run, question);
  return {
    loadingExtract: isLoading,
    errorExtract: hasFailed,
    dataExtract: value,
    getExtract: useCallback((request: ExtractRequest) => ask(variablesOf(request)), [ask]),
  };
}

/** For a screen that isn't there yet. */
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

const question: Question<typeof QUERY, AccountStatement[]> = {
  read: (data) => withoutGaps(data.VornaWallet_accountStatements),
  // The whole request but its page counts: another month or fewer entries are another list.
  about: ({ balanceId, startPeriod, endPeriod, limit }) =>
    [balanceId, startPeriod, endPeriod, limit].join(),
  takesStored: true,
  answers: createAnswers(),
};
