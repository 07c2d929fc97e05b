import { ApolloClient, ApolloLink, HttpLink, InMemoryCache } from '@apollo/client';
import { networkErrorLink, timeoutLink } from '@/services/graphql';
import { settings } from '@/settings';

/** The liveness service is asked without anybody's session. */
export const livenessClient = new ApolloClient({
  cache: new InMemoryCache(),
  link: ApolloLink.from([
    timeoutLink,
    networkErrorLink,
    new HttpLink({ uri: settings.API_LIVENESS, enhancedClientAwareness: { transport: false } }),
  ]),
  defaultOptions: { watchQuery: { errorPolicy: 'all' } },
  devtools: { enabled: false },
});
