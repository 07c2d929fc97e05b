import { ApolloClient, ApolloLink, HttpLink, InMemoryCache } from '@apollo/client';
import { timeoutLink } from './links';

/** A client for a gateway that is asked without anybody's session. It gives up in time, as the others. */
export const plainClient = (uri: string, ...links: ApolloLink[]) =>
  new ApolloClient({
    cache: new InMemoryCache(),
    link: ApolloLink.from([
      timeoutLink,
      ...links,
      new HttpLink({ uri, enhancedClientAwareness: { transport: false } }),
    ]),
    defaultOptions: { watchQuery: { errorPolicy: 'all' } },
    devtools: { enabled: false },
  });
