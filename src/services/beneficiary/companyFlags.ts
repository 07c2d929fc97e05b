import type { Company } from '@/records/beneficiary';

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
  name: string,
): boolean =>
  (profiles ?? [])
    .flatMap((profile) => profile?.company?.parameters ?? [])
    .findLast((parameter) => parameter?.name === name)?.value === 'true';

export const getParameter = (company: Company | null | undefined, name: string) =>
  company?.parameters?.find((parameter) => parameter?.name === name) ?? undefined;

const isListed = (company: Company | null | undefined, ids: GroupIds) =>
  listOf(ids).some((id) => String(id) === String(company?.group?.id));

/** Treats a value of the configuration that is not a list as an empty list. */
const listOf = (ids: GroupIds): GroupIds => (Array.isArray(ids) ? ids : []);
