import { ApolloClient, ApolloLink, HttpLink, InMemoryCache } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { timeoutLink } from '@/services/graphql';
import { createSsoToken } from './createSsoToken';

/** A client that asks in the name of the app itself, with a new token each time. */
export const serviceClient = (uri: string) =>
  new ApolloClient({
    cache: new InMemoryCache(),
    link: ApolloLink.from([
      timeoutLink,
      tokenLink,
      new HttpLink({ uri, enhancedClientAwareness: { transport: false } }),
    ]),
    defaultOptions: { watchQuery: { errorPolicy: 'all' } },
    devtools: { enabled: false },
  });

const tokenLink = new SetContextLink(async ({ headers }) => {
  const { data } = await createSsoToken();
  return { headers: { ...headers, authorization: `Bearer ${data.access_token}` } };
});
