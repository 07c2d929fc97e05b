export { type ClientRole, getClient } from './client';
export {
  type GatewayError,
  graphQLErrorsOf,
  isConnectionError,
  NETWORK_REQUEST_FAILED,
} from './errors';
export { networkErrorLink, timeoutLink } from './links';
export { resolvers, store, typeDefs } from './localInvites';
export type { LocalInvite } from './localStore';
export { useNetworkFallbackQuery } from './useNetworkFallbackQuery';
