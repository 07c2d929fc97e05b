export { type ClientRole, getClient } from './client';
export {
  type GatewayError,
  graphQLErrorsOf,
  isConnectionError,
  NETWORK_REQUEST_FAILED,
} from './errors';
export { networkErrorLink, timeoutLink } from './links';
export { type LocalInvite, resolvers, store, typeDefs } from './localInvites';
export { useNetworkFallbackQuery } from './useNetworkFallbackQuery';
