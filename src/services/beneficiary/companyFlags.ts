import type { Company } from '@/records/beneficiary';

/** Company group ids from the remote configuration. */
export type GroupIds = readonly (string | number)[];

/** Whether the company's beneficiaries have the wallet. An id as text equals the same number. */
export const isBeneficiaryVorna = (company: Company | null | undefined, authorized: GroupIds) =>
  isListed(company, authorized);

/** Whether they have the pharmacy benefit. */
export const isPharmacyAuthorized = (company: Company | null | undefined, refused: GroupIds) =>
  !isListed(company, refused);

/** Whether the subsidised part is shown. Here only numbers in the list count, and no group counts as 0. */
export const isSubsidized = (company: Company | null | undefined, withoutSubsidy: GroupIds) =>
  Boolean(company) && !listOf(withoutSubsidy).includes(Number(company?.group?.id || null));

/** The text with the address of the company's own benefit page; empty when it has none. */
export const customBenefitsHTML = (company: Company | null | undefined) =>
  String(getParameter(company, 'MeuBeneficioPersonalizado')?.value ?? '');

type Employer = {
  readonly company?: { readonly parameters?: readonly (Switch | null)[] | null } | null;
} | null;

type Switch = { readonly name?: string | null; readonly value?: unknown };

/** Whether a person's companies have a switch on. Of several, the last one that has it decides. */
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

/** The configuration may hold something else than a list, which then names nobody. */
const listOf = (ids: GroupIds): GroupIds => (Array.isArray(ids) ? ids : []);
