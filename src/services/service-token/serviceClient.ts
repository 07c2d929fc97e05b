import { SetContextLink } from '@apollo/client/link/context';
import { plainClient } from '@/services/graphql';
import { createSsoToken } from './createSsoToken';

const tokenLink = new SetContextLink(async ({ headers }) => {
  const { data } = await createSsoToken();
  return { headers: { ...headers, authorization: `Bearer ${data.access_token}` } };
});

/** A client that asks in the name of the app itself, with a new token each time. */
export const serviceClient = (uri: string) => plainClient(uri, tokenLink);
