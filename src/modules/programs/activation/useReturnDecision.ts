import { useCallback, useRef } from 'react';
import { useFocusEffect, useNavigation } from '@/services/navigation';
import { useDataBenefits } from '../data/useDataBenefits';

/**
 * The way back from the registration site: it tells by what the person is registered in whether
 * anything has changed there. Whoever leaves the site meanwhile is led nowhere.
 */
export function useReturnDecision() {
  const { navigate, returnTo } = useNavigation();
  const { patientData, refetchBenefits } = useDataBenefits();
  const current = useRef<object>(undefined);

  useFocusEffect(
    useCallback(
      () => () => {
        current.current = undefined;
      },
      [],
    ),
  );

  return async () => {
    if (current.current) return;
    const decision = {};
    current.current = decision;
    const { updatedPatient } = await refetchBenefits();
    if (current.current !== decision) return;

    current.current = undefined;
    if (patientData && updatedPatient && updatedPatient !== patientData) {
      navigate('programs/success-activation', { programName: 'Orquelo' });
    } else {
      returnTo('programs/index', { activeModal: true });
    }
  };
}
