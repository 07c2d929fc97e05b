import type { CompanyParameter } from '@/services/beneficiary';

type Profiles = readonly ({
  company?: { parameters?: readonly (CompanyParameter | null)[] | null } | null;
} | null)[];

/** Both switches have to be on; of several profiles, the last one that has a switch decides it. */
export function isFacialConsentRequired(profiles: Profiles | null | undefined): boolean {
  const parameters = (profiles ?? []).flatMap((profile) => profile?.company?.parameters ?? []);
  const isOn = (name: string) =>
    parameters.findLast((parameter) => parameter?.name === name)?.value === 'true';
  return isOn('HabilitaReconhecimentoFacialApp') && isOn('InterceptaLoginColetaBiometriaFacialApp');
}
