import type { Given } from './given';

/** A company's switch or setting. The server's values are texts, the refund feature's own ones booleans. */
export type CompanyParameter = Given<{
  name: string;
  value: string | boolean | number;
  description: string;
  type: string;
}>;

export type Company = Given<{
  id: string;
  name: string;
  businessName: string;
  group: Given<{ id: string; name: string }>;
  parameters: readonly (CompanyParameter | null)[];
}>;

export type CompanyFirebaseParameters = Given<{
  /** Addresses of pictures. */
  urlBanner: readonly (string | null)[];
  isCopaymentBenefitEnabled: boolean;
  statmentColumnTexts: Given<{ first: string; second: string; third: string }>;
}>;

type Person = Given<{
  name: string;
  shortName: string;
  /** CPF, digits. */
  identity: string;
  gender: string;
  /** YYYY-MM-DD. */
  birth: string;
  emails: readonly (Given<{ __typename: string; email: string }> | null)[];
  phones: readonly (Given<{ __typename: string; phone: string }> | null)[];
}>;

export type FamilyMember = Given<{
  id: string;
  status: string;
  identityPatched: boolean;
  person: Person;
  activeCard: Given<{ number: string }>;
  profile: Given<{ id: string; companyProfile: string; admin: boolean; isHolder: boolean }>;
  legacy: Given<{ dependent: string }>;
}>;

type WithDependents = FamilyMember & Given<{ dependents: readonly (FamilyMember | null)[] }>;

/** A person of the benefit programme, with the family members whose data the person may see. */
export type Beneficiary = WithDependents & Given<{ holder: WithDependents }>;

/** A person's place in one company. People who work for two companies have two profiles. */
export type BeneficiaryProfile = Given<{
  id: string;
  companyProfile: string;
  admin: boolean;
  isHolder: boolean;
  beneficiary: Beneficiary;
  company: Company;
  companyFirebaseParameters: CompanyFirebaseParameters;
}>;

/** An invitation of a dependent that the user has not sent yet; it stays on the device. */
export type LocalInvite = { id: string; cpf: string; phone: string; email: string };
