type Parameter = { name: string | null; value: string | null } | null;

/** A person's place in a company, as far as the registration asks. */
export type CompanyProfile = { company: { parameters: readonly Parameter[] | null } | null };

/** What the person's companies ask of a registration. The last company that says so decides. */
export function companySwitches(profiles: readonly CompanyProfile[]) {
  const parameters = profiles.flatMap(({ company }) => company?.parameters ?? []);
  const isOn = (name: string) =>
    parameters.findLast((parameter) => parameter?.name === name)?.value === 'true';
  return {
    enableEnrollment: isOn('ValidarMatriculaAppPortalBeneficiario'),
    shoudIncludeLiveness: isOn('HabilitaReconhecimentoFacialApp'),
  };
}
