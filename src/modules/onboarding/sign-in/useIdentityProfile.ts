/*
 * Runs the profile query on the `sso` client when a caller invokes `getProfileFromSSO`; mounting
 * alone loads nothing. The result and the two flags are local state, so two components that use
 * the hook do not share a profile.
 */
import { useCallback, useState } from 'react';
import { getClient } from '@/services/graphql';
import type { ResultOf } from '@/services/graphql/schemas';
import { useStatus } from '@/services/status';
import { QUERY_PROFILE } from '../documents';

type IdentityProfile = ResultOf<typeof QUERY_PROFILE>['profile'];

/** No screen uses this yet. Loads the person's profile from the identity service. */
export const useIdentityProfile = () => {
  const [SSOloading, setLoading] = useState(false);
  const [errorInProfileSSO, setError] = useState(false);
  const [profileSSO, setProfile] = useState<IdentityProfile>(null);
  const { addApiError } = useStatus();

  const getProfileFromSSO = useCallback(async () => {
    setLoading(true);
    setError(false);
    try {
      const { data } = await getClient('sso').query({ query: QUERY_PROFILE });
      // An answer without data, like a failed load, leaves the earlier profile in place.
      // `profileSSO` can therefore be filled while `errorInProfileSSO` is true.
      if (data) setProfile(data.profile);
    } catch {
      addApiError({ message: 'Ooops, não foi possível acessar os dados do seu perfil.' });
      setError(true);
    } finally {
      setLoading(false);
    }
  }, [addApiError]);

  return { SSOloading, errorInProfileSSO, profileSSO, getProfileFromSSO };
};
