import { useQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { QUERY_CustomerAvailableSurveys } from './documents';
import { endedNow, handleGetNps } from './events';

/** The surveys for the active card. Logs an event each time the caller is drawn. */
export function useCustomerAvailableSurveys() {
  const [{ beneficiary }] = useBeneficiaryService();
  const customerCode = beneficiary.activeCard?.number ?? undefined;
  const { data, refetch } = useQuery(QUERY_CustomerAvailableSurveys, {
    variables: { filters: { customerCode, type: 'BENEFITS_CARD' } },
    // At a sign-out the person's data are deleted while the home is still open.
    skip: !beneficiary.id,
  });

  useEffect(() => {
    handleGetNps({ component: 'HookCustomerAvailableSurveys', customerCode, time: endedNow() });
  });
  return { data, refetch };
}
