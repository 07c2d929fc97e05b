import { QUERY_BENEFICIARY_PROFILES_BY_IDENTITY_DOCUMENT } from '@/services/beneficiary/documents';
import { settings } from '@/settings';
import { serviceClient } from './serviceClient';

export const profileLookupClient = serviceClient(settings.APIS_SSO_TAVELMIRA_API);

/**
 * The companies of a CPF (eleven digits) with their parameters. Fails if a part of the answer is missing.
 * With "all", it never fails: it gives the companies that have arrived, or none.
 */
export async function lookUpProfiles(identity: string, errorPolicy: 'none' | 'all' = 'none') {
  const { data } = await profileLookupClient.query({
    query: QUERY_BENEFICIARY_PROFILES_BY_IDENTITY_DOCUMENT,
    variables: { identity },
    // Parameters and profiles may have changed since the last request.
    fetchPolicy: 'no-cache',
    errorPolicy,
  });
  return (data?.Beneficiary_profilesByIdentity ?? []).filter((profile) => profile !== null);
}
