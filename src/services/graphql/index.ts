export { createAhead } from './ahead';
export { createAnswers } from './answers';
export { getClient } from './client';
export { createQuestion, type Question } from './createQuestion';
export {
  graphQLErrorsOf,
  isConnectionError,
  NETWORK_REQUEST_FAILED,
} from './errors';
export { LONGEST_REQUEST, networkErrorLink } from './links';
export { withoutGaps } from './lists';
export { plainClient } from './plainClient';
export { useAnswer } from './useAnswer';
export { useNetworkFallbackQuery } from './useNetworkFallbackQuery';
export { useNewestRequest } from './useNewestRequest';
export { useSendQuery } from './useSendQuery';
