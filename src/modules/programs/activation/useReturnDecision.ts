import { useCallback, useRef } from 'react';
import { useFocusEffect, useNavigation } from '@/services/navigation';
import { useDataBenefits } from '../data/useDataBenefits';

/**
 * Gives the function for the way back from the registration site. It loads the person's registrations again.
 * If they have changed, it opens the confirmation, otherwise the programmes. It opens nothing if the person
 * has left the site in another way meanwhile.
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
