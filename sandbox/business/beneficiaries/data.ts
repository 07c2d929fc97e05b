/*
 * Builds benefit profiles from short `MemberData` records. `member` turns each record into a
 * beneficiary, `holderProfile` or `dependentProfile` arranges the family around the signed-in one,
 * and `profile` adds the company. The family is linked in one direction for each view, so the
 * result has no cycles.
 */
import type { AppBenefits, Company } from '../../data/companies';

// These types match the schema of the business gateway.

export interface BeneficiaryProfile {
  id: string;
  companyProfile: string;
  admin: boolean;
  isHolder: boolean;
  beneficiary: FamilyMember;
  company: Company;
  companyFirebaseParameters: AppBenefits | null;
}

export interface Beneficiary {
  id: string;
  status: 'ACTIVE' | 'BLOCKED';
  identityPatched: boolean;
  person: {
    name: string;
    shortName: string;
    identity: string;
    gender: Gender;
    birth: string;
    emails: { email: string }[];
    phones: { phone: string }[];
  };
  /**
   * Null means that there is no card. A card whose `number` is null is ordered but not made yet.
   */
  activeCard: { number: string | null } | null;
  profile: { id: string; companyProfile: string; admin: boolean; isHolder: boolean };
  legacy: { dependent: string };
  temporaryCard: TemporaryCard | null;
}

/** The signed-in beneficiary has the family: the own dependents, or the holder with all dependents. */
interface FamilyMember extends Beneficiary {
  dependents: Beneficiary[];
  holder: (Beneficiary & { dependents: Beneficiary[] }) | null;
}

interface TemporaryCard {
  temporaryCardNumber: string;
  created_at: string;
  expire_at: string;
}

type Gender = 'MALE' | 'FEMALE' | 'OTHER';

/**
 * Optional fields get their defaults in `member`: a holder with a card and a confirmed CPF.
 * Without `admin`, the holder is an admin and a dependent is not.
 */
export interface MemberData {
  /** The beneficiary's number, from which the ids of the profile and the card are made. */
  id: number;
  name: string;
  cpf: string;
  birth: string;
  gender: Gender;
  email?: string;
  phone?: string;
  /** The position in the family: 0 for the holder. */
  dependent?: number;
  admin?: boolean;
  hasCard?: boolean;
  /** Whether the CPF has been confirmed. */
  identityPatched?: boolean;
  /** Whether the card is ordered but not made yet. */
  waitsForCard?: boolean;
}

export const holderProfile = (
  company: Company,
  holder: MemberData,
  dependents: MemberData[] = [],
): BeneficiaryProfile =>
  profile(company, { ...member(holder), dependents: dependents.map(member), holder: null });

export const dependentProfile = (
  company: Company,
  dependent: MemberData,
  holder: MemberData,
  siblings: MemberData[] = [],
): BeneficiaryProfile => {
  // `self` stands in the holder's list and is also spread into the profile's own beneficiary. The
  // two are separate objects that share nested ones such as `person`: a new `person.phones` shows
  // in both, but a new `temporaryCard` must be set on each.
  const self = member(dependent);
  const family = { ...member(holder), dependents: [self, ...siblings.map(member)] };
  return profile(company, { ...self, dependents: [], holder: family });
};

/**
 * For id 12 and dependent 1 this gives the profile id "121", the legacy number "01" and the card
 * number 6371000000001201.
 */
const member = ({
  dependent = 0,
  hasCard = true,
  identityPatched = true,
  waitsForCard,
  ...data
}: MemberData): Beneficiary => ({
  id: String(data.id),
  status: 'ACTIVE',
  identityPatched,
  person: {
    name: data.name.toUpperCase(),
    shortName: shortName(data.name).toUpperCase(),
    identity: data.cpf,
    gender: data.gender,
    birth: data.birth,
    emails: data.email ? [{ email: data.email }] : [],
    phones: data.phone ? [{ phone: data.phone }] : [],
  },
  activeCard: hasCard ? { number: waitsForCard ? null : cardNumber(data.id, dependent) } : null,
  profile: {
    id: `${data.id}1`,
    companyProfile: 'Funcionário',
    admin: data.admin ?? dependent === 0,
    isHolder: dependent === 0,
  },
  legacy: { dependent: String(dependent).padStart(2, '0') },
  temporaryCard: null,
});

/**
 * Keeps the first and the last word: "Ana Maria Souza" becomes "Ana Souza".
 */
const shortName = (name: string): string => {
  const names = name.split(' ');
  return [names[0], names.at(-1)].join(' ');
};

/**
 * The fields of `beneficiary.profile` are copied to the top level when the profile is built.
 */
const profile = (company: Company, beneficiary: FamilyMember): BeneficiaryProfile => ({
  ...beneficiary.profile,
  beneficiary,
  company,
  companyFirebaseParameters: company.appBenefits ?? null,
});

/**
 * Four fixed digits, ten for the id and two for the dependent make 16, as long as the id has at
 * most ten digits.
 */
const cardNumber = (id: number, dependent: number): string =>
  `6371${String(id).padStart(10, '0')}${String(dependent).padStart(2, '0')}`;
