import { livenessGql } from '@/services/graphql/schemas';
import { livenessClient } from './livenessClient';

const QUERY_LIVENESS_RESULT = livenessGql(`
  query GetLivenessResult($processId: String!) {
    getLivenessResult(processId: $processId) {
      processId
      callbackUri
      state
      result
      document
      livenessUrl
      approved
      appFlow
    }
  }
`);

const getLivenessResultAsync = (processId: string) =>
  livenessClient.query({
    query: QUERY_LIVENESS_RESULT,
    variables: { processId },
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
  });

const actions = { getLivenessResultAsync };

/** Asks the liveness service for the result of a session. Answers are never stored. */
export const useLivenessResult = () => actions;
