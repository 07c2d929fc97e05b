export { getClient } from './client';
export {
  graphQLErrorsOf,
  isConnectionError,
  NETWORK_REQUEST_FAILED,
} from './errors';
export { networkErrorLink } from './links';
export type { LocalInvite } from './localStore';
export { plainClient } from './plainClient';
export { useNetworkFallbackQuery } from './useNetworkFallbackQuery';
