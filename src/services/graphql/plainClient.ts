import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { gatewayLink, timeoutLink } from './links';

/** A client for a gateway that is asked without anybody's session. It gives up in time, as the others. */
export const plainClient = (uri: string, ...links: ApolloLink[]) =>
  new ApolloClient({
    cache: new InMemoryCache(),
    link: ApolloLink.from([timeoutLink, ...links, gatewayLink(uri)]),
    defaultOptions: { watchQuery: { errorPolicy: 'all' } },
    devtools: { enabled: false },
  });
