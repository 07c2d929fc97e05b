import { SetContextLink } from '@apollo/client/link/context';
import { plainClient } from '@/services/graphql';
import { createSsoToken } from './createSsoToken';

const tokenLink = new SetContextLink(async ({ headers }) => {
  const { data } = await createSsoToken();
  return { headers: { ...headers, authorization: `Bearer ${data.access_token}` } };
});

/** A client for requests of the app itself, without a signed-in person. Each has a new token. */
export const serviceClient = (uri: string) => plainClient(uri, tokenLink);
