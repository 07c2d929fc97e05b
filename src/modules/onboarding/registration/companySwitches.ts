import { isSwitchedOn } from '@/services/beneficiary';

type Parameter = { name: string | null; value: string | null } | null;

/** The part of a person's profile that the registration needs. */
export type CompanyProfile = { company: { parameters: readonly Parameter[] | null } | null };

/** Whether the person's companies ask for an enrolment number and for a check of the face. */
export const companySwitches = (profiles: readonly CompanyProfile[]) => ({
  enableEnrollment: isSwitchedOn(profiles, 'ValidarMatriculaAppPortalBeneficiario'),
  shoudIncludeLiveness: isSwitchedOn(profiles, 'HabilitaReconhecimentoFacialApp'),
});
