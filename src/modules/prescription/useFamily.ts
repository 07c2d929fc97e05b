import { useMemo } from 'react';
import type { SelectedUser } from '@/records/prescription';
import { useBeneficiaryService } from '@/services/beneficiary';

/** Gives the signed-in person, and the dependents for whom they can send prescriptions. */
export function useFamily() {
  const [{ beneficiary }] = useBeneficiaryService();
  return useMemo(() => {
    const { person, profile, activeCard, dependents } = beneficiary;
    const known = dependents?.filter((dependent) => dependent !== null) ?? [];
    const self: SelectedUser = {
      name: person?.name ?? '',
      id: profile?.id ?? '',
      cardNumber: activeCard?.number ?? '',
    };
    return {
      self,
      hasDependents: known.length > 0,
      familyCards: [beneficiary, ...known].flatMap((member) => member.activeCard?.number ?? []),
      dependentsWithCard: known.filter((dependent) => dependent.activeCard?.number),
    };
  }, [beneficiary]);
}
