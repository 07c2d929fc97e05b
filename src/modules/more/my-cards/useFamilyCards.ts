import { useEffect, useMemo, useState } from 'react';
import { getBeneficiaryFamilyInfo, useBeneficiaryService } from '@/services/beneficiary';
import {
  attachProfilesToCards,
  buildFallbackProfilesByCardNumber,
  buildProfilesByBeneficiaryId,
  buildProfilesByCardNumber,
  canManageCards,
  type MemberCard,
  resolveMemberProfileId,
  updateProfilesAdmin,
} from './familyProfiles';

/** The family's pharmacy cards and the rights of their owners. Loaded again each time the screen opens. */
export function useFamilyCards() {
  const [{ beneficiary, company, loading, data }, { updateBeneficiary }] = useBeneficiaryService();
  const loaded = data.beneficiaryProfiles;
  const [profiles, setProfiles] = useState(loaded);

  useEffect(() => void updateBeneficiary(), [updateBeneficiary]);
  useEffect(() => {
    if (loaded?.length) setProfiles(loaded);
  }, [loaded]);

  const known = useMemo(
    () => ({
      byCardNumber: buildProfilesByCardNumber(profiles),
      fallback: buildFallbackProfilesByCardNumber(beneficiary),
      byBeneficiaryId: buildProfilesByBeneficiaryId(beneficiary),
    }),
    [profiles, beneficiary],
  );
  const cards = useMemo(
    () =>
      beneficiary.id
        ? attachProfilesToCards(
            getBeneficiaryFamilyInfo(beneficiary, company),
            known.byCardNumber,
            known.fallback,
          )
        : undefined,
    [beneficiary, company, known],
  );

  return {
    /** Undefined until the signed-in person's data are loaded. */
    cards,
    isLoading: loading,
    canManage: canManageCards(beneficiary, company),
    profileIdOf: (card: MemberCard) =>
      resolveMemberProfileId(card, known.byCardNumber, known.fallback, known.byBeneficiaryId),
    /** Shows a changed right on this screen. Other screens get it when the profiles are loaded again. */
    patchAdmin: (profileId: string, admin: boolean) =>
      setProfiles((last) => last && updateProfilesAdmin(last, profileId, admin)),
  };
}
