import { useQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { QUERY_CustomerAvailableSurveys } from './documents';
import { endedNow, handleGetNps } from './events';

/** The surveys that the active card may answer; each drawing of the caller is reported. */
export function useCustomerAvailableSurveys() {
  const [{ beneficiary }] = useBeneficiaryService();
  const customerCode = beneficiary.activeCard?.number ?? undefined;
  const { data, refetch } = useQuery(QUERY_CustomerAvailableSurveys, {
    variables: { filters: { customerCode, type: 'BENEFITS_CARD' } },
    // Whoever signs out is forgotten before the home is left.
    skip: !beneficiary.id,
  });

  useEffect(() => {
    handleGetNps({ component: 'HookCustomerAvailableSurveys', customerCode, time: endedNow() });
  });
  return { data, refetch };
}
