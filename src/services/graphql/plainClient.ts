import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { gatewayLink, timeoutLink } from './links';

/** A client for requests without a session. Like other clients it stops waiting after a while. */
export const plainClient = (uri: string, ...links: ApolloLink[]) =>
  new ApolloClient({
    cache: new InMemoryCache(),
    link: ApolloLink.from([timeoutLink, ...links, gatewayLink(uri)]),
    defaultOptions: { watchQuery: { errorPolicy: 'all' } },
    devtools: { enabled: false },
  });
