/*
 * Asks for the profiles on demand and keeps the answer and the error in separate state. The
 * promise of getBeneficiary carries no data; callers read beneficiaryApi, which is undefined until
 * a first load succeeds.
 */
import type { ErrorLike } from '@apollo/client';
import { useCallback, useState } from 'react';
import type { BeneficiaryProfile } from '@/services/beneficiary';
import { QUERY_BENEFICIARY_PROFILES_BY_IDENTITY } from '@/services/beneficiary/documents';
import { CONNECTION_ERROR } from '@/services/connectivity';
import { isConnectionError, useNewestRequest, useSendQuery } from '@/services/graphql';
import { useStatus } from '@/services/status';

/** Loads the user's profiles, to check the company's status. Offline it gives the last loaded profiles. */
export const useProfilesRead = () => {
  const ask = useNewestRequest(useSendQuery(QUERY_BENEFICIARY_PROFILES_BY_IDENTITY));
  const [beneficiaryApi, setProfiles] = useState<readonly (BeneficiaryProfile | null)[]>();
  const [beneficiaryError, setError] = useState<ErrorLike>();
  const { addError } = useStatus();

  const getBeneficiary = useCallback(async () => {
    const answer = await ask({});
    // Without an answer, both the profiles and the error stay as they were.
    if (!answer) return;
    const { data, error } = answer;
    // The error stays set across later loads until resetBeneficiaryError clears it.
    if (error) setError(error);
    // A connection error leaves the earlier profiles in place. With another error, profiles that
    // came along in data are still stored.
    if (isConnectionError(error)) addError({ message: CONNECTION_ERROR });
    else if (data?.Beneficiary_profilesByIdentity) setProfiles(data.Beneficiary_profilesByIdentity);
  }, [ask, addError]);
  const resetBeneficiaryError = useCallback(() => setError(undefined), []);

  return { getBeneficiary, beneficiaryApi, beneficiaryError, resetBeneficiaryError };
};
