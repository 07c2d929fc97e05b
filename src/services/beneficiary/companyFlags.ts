import type { Company } from '@/records/beneficiary';

/**
 * The names of a company's parameters. Whether a feature is on depends on how you ask for its parameter:
 *
 * - `getFeatureFlag`: it is on if the company has the parameter. Even the value "false" means "on".
 * - the rules in `rules.ts`: it is on if the parameter has a value. Here, too, "false" means "on".
 * - `isSwitchedOn`: it is on only if the value is "true". It also works before a profile is chosen.
 *
 * The companies rely on these differences, so ask for each parameter in the way that is already in use.
 */
export type ParameterName =
  | 'allowRefund'
  | 'allowThirdPartyPaymentAccount'
  | 'DesbloqueioContaApp'
  | 'ExigeToken'
  | 'HabilitaClarityApp'
  | 'HabilitaIntegraçãoPBMApp'
  | 'HabilitaReconhecimentoFacialApp'
  | 'HabilitaTavelmiraStoreApp'
  | 'InterceptaLoginColetaBiometriaFacialApp'
  | 'LimiteDiasEnvioChaveDanfe'
  | 'LimiteDiasEnvioReceita'
  | 'MeuBeneficioPersonalizado'
  | 'NovaApiReceitas'
  | 'PermiteDigitalizacaoApp'
  | 'PermiteEnvioChaveDanfeApp'
  | 'PermiteReembolso'
  | 'requirePaymentAccount'
  | 'UtilizaCartaoTemporario'
  | 'ValidaBiometriaFacialEsqueciSenhaApp'
  | 'ValidarMatriculaAppPortalBeneficiario';

/** The ids of groups of companies, from the remote configuration. */
export type GroupIds = readonly (string | number)[];

/** Whether the company offers the wallet. Ids may be texts or numbers. */
export const isBeneficiaryVorna = (company: Company | null | undefined, authorized: GroupIds) =>
  isListed(company, authorized);

/** Whether the company offers the pharmacy benefit. */
export const isPharmacyAuthorized = (company: Company | null | undefined, refused: GroupIds) =>
  !isListed(company, refused);

/** Whether to show what the company pays. Only numbers in the list count. No group is treated as 0. */
export const isSubsidized = (company: Company | null | undefined, withoutSubsidy: GroupIds) =>
  Boolean(company) && !listOf(withoutSubsidy).includes(Number(company?.group?.id || null));

/** The text that contains the address of the company's benefit page, or an empty text. */
export const customBenefitsHTML = (company: Company | null | undefined) =>
  String(getParameter(company, 'MeuBeneficioPersonalizado')?.value ?? '');

type Employer = {
  readonly company?: { readonly parameters?: readonly (Switch | null)[] | null } | null;
} | null;

type Switch = { readonly name?: string | null; readonly value?: unknown };

/** Whether a parameter is on for a person. If several companies have it, the last one decides. */
export const isSwitchedOn = (
  profiles: readonly Employer[] | null | undefined,
  name: ParameterName,
): boolean =>
  (profiles ?? [])
    .flatMap((profile) => profile?.company?.parameters ?? [])
    .findLast((parameter) => parameter?.name === name)?.value === 'true';

export const getParameter = (company: Company | null | undefined, name: ParameterName) =>
  company?.parameters?.find((parameter) => parameter?.name === name) ?? undefined;

function isListed(company: Company | null | undefined, ids: GroupIds) {
  const groupId = company?.group?.id;
  return Boolean(groupId) && listOf(ids).some((id) => String(id) === groupId);
}

/** Treats a value of the configuration that is not a list as an empty list. */
const listOf = (ids: GroupIds): GroupIds => (Array.isArray(ids) ? ids : []);
