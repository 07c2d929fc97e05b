const ALL_STATUS = {
  BENEFICIARY_NOT_FOUND: 'BENEFICIARY_NOT_FOUND',
  BENEFICIARY_HAS_ONE_PROFILE: 'BENEFICIARY_HAS_ONE_PROFILE',
  BENEFICIARY_HAS_MANY_PROFILES: 'BENEFICIARY_HAS_MANY_PROFILES',
} as const;

type ProfileStatus = keyof typeof ALL_STATUS;

export const getAllStatus = () => ALL_STATUS;

/** Says whether a list has no, one or many profiles. A single profile that is no list counts as many. */
export const getProfileStatus = ({
  beneficiary,
}: {
  beneficiary?: { readonly length?: number } | null;
}): ProfileStatus => {
  if (beneficiary?.length === 0) return 'BENEFICIARY_NOT_FOUND';
  return beneficiary?.length === 1
    ? 'BENEFICIARY_HAS_ONE_PROFILE'
    : 'BENEFICIARY_HAS_MANY_PROFILES';
};
