import { useMemo } from 'react';
import { selectedUser, useBeneficiaryService } from '@/services/beneficiary';

/** Gives the signed-in person, and the dependents for whom they can send prescriptions. */
export function useFamily() {
  const [{ beneficiary }] = useBeneficiaryService();
  return useMemo(() => {
    const known = beneficiary.dependents?.filter((dependent) => dependent !== null) ?? [];
    return {
      self: selectedUser(beneficiary),
      hasDependents: known.length > 0,
      familyCards: [beneficiary, ...known].flatMap((member) => member.activeCard?.number ?? []),
      dependentsWithCard: known.filter((dependent) => dependent.activeCard?.number),
    };
  }, [beneficiary]);
}
