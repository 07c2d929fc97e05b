import { isSwitchedOn } from '@/services/beneficiary';

type Parameter = { name: string | null; value: string | null } | null;

/** A person's place in a company, as far as the registration asks. */
export type CompanyProfile = { company: { parameters: readonly Parameter[] | null } | null };

/** What the person's companies ask of a registration. */
export const companySwitches = (profiles: readonly CompanyProfile[]) => ({
  enableEnrollment: isSwitchedOn(profiles, 'ValidarMatriculaAppPortalBeneficiario'),
  shoudIncludeLiveness: isSwitchedOn(profiles, 'HabilitaReconhecimentoFacialApp'),
});
