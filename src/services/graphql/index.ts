export { type ClientRole, getClient } from './client';
export {
  type GatewayError,
  graphQLErrorsOf,
  isConnectionError,
  NETWORK_REQUEST_FAILED,
} from './errors';
export { networkErrorLink } from './links';
export { resolvers, store, typeDefs } from './localInvites';
export type { LocalInvite } from './localStore';
export { plainClient } from './plainClient';
export { useNetworkFallbackQuery } from './useNetworkFallbackQuery';
