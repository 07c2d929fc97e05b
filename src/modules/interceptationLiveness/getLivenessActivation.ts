import type { CompanyParameter } from '@/services/beneficiary';

type Profiles = readonly {
  company?: { parameters?: readonly (CompanyParameter | null)[] | null } | null;
}[];

/** Of all the companies of a person, the last one that has the switch decides. */
export const getLivenessActivation = (profiles: Profiles): boolean =>
  profiles
    .flatMap(({ company }) => company?.parameters ?? [])
    .findLast((parameter) => parameter?.name === 'InterceptaLoginColetaBiometriaFacialApp')
    ?.value === 'true';
