import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { LocalState } from '@apollo/client/local-state';
import { cancelRequests, onSessionReset } from '@/services/session-reset';
import { settings } from '@/settings';
import {
  cancelLink,
  createErrorLink,
  gatewayLink,
  headerLink,
  networkErrorLink,
  timeoutLink,
} from './links';
import { resolvers } from './localInvites';

/** Other texts mean "tavelmira". */
type ClientRole = 'sso' | 'pbm' | 'upload' | 'tavelmira';

const GATEWAYS: Record<ClientRole, string> = {
  sso: settings.APIS_SSO_API,
  pbm: settings.PBM_API,
  upload: settings.APIS_SSO_TAVELMIRA_API,
  tavelmira: settings.APIS_SSO_TAVELMIRA_API,
};

declare module '@apollo/client' {
  namespace ApolloClient {
    namespace DeclareDefaultOptions {
      interface WatchQuery {
        errorPolicy: 'all';
      }
    }
  }
}

let ssoClient: ApolloClient | undefined;

const clients = new Set<WeakRef<ApolloClient>>();

/**
 * A client for the gateway of the given role. All callers share the client for "sso". For other roles
 * each call creates a new client with its own cache.
 */
export function getClient(role?: string): ApolloClient {
  if (role === 'sso') {
    ssoClient ??= createClient('sso');
    return ssoClient;
  }
  return createClient(role === 'pbm' || role === 'upload' ? role : 'tavelmira');
}

function createClient(role: ClientRole): ApolloClient {
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: ApolloLink.from([
      createErrorLink(),
      cancelLink,
      timeoutLink,
      headerLink,
      networkErrorLink,
      gatewayLink(GATEWAYS[role]),
    ]),
    clientAwareness: { name: `beneficiaro-client-${role}`, version: '1.3' },
    devtools: { enabled: false },
    queryDeduplication: false,
    assumeImmutableResults: true,
    defaultOptions: { watchQuery: { fetchPolicy: 'no-cache', errorPolicy: 'all' } },
    localState: new LocalState({ resolvers: resolvers(role) }),
  });
  clients.add(new WeakRef(client));
  return client;
}

/** Cancels requests and empties the cache, so that the next person gets no answers of the last one. */
onSessionReset(() => {
  cancelRequests();
  for (const reference of clients) {
    const client = reference.deref();
    if (client) client.clearStore();
    else clients.delete(reference);
  }
});
