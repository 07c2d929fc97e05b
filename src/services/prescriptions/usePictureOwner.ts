import { useMemo } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import type { PictureOwner } from './PrescriptionStore';

/** The signed-in person as the owner of the pictures that are taken under the chosen profile. */
export function usePictureOwner(): PictureOwner {
  const [{ beneficiary, data }] = useBeneficiaryService();
  const { beneficiaryProfiles } = data;
  return useMemo(() => {
    const profileId = beneficiary.profile?.id;
    const others = (beneficiaryProfiles ?? []).flatMap(({ beneficiary: other }) =>
      other && other.profile?.id !== profileId ? [other, ...(other.dependents ?? [])] : [],
    );
    return {
      cpf: beneficiary.person?.identity,
      profileId,
      otherCards: others.flatMap((member) => member?.activeCard?.number ?? []),
    };
  }, [beneficiary, beneficiaryProfiles]);
}
