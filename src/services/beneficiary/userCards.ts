import type { Beneficiary, Company, FamilyMember } from '@/records/beneficiary';
import { cpfFormat } from '@/services/brazil';
import { allFirstLettersUpperCase, initials, shortName } from '@/services/text';

type Maybe<T> = T | null | undefined;

/** A family member as the screens about the family show it. */
export type UserCard = {
  readonly initials: Maybe<string>;
  readonly name: string;
  /** The CPF with its mask, or "---" if there is none. */
  readonly cpf: string;
  /** The phone number without changes, as the gateway gave it. */
  readonly phoneNumber: Maybe<string>;
  readonly mail: Maybe<string>;
  /** The name of the holder's company, also for dependents. */
  readonly companyName: Maybe<string>;
  readonly cardNumber: Maybe<string>;
  readonly cardName: Maybe<string>;
  readonly confirmed: true;
};

export const formatUserCard = (member: Maybe<FamilyMember>, company: Maybe<Company>): UserCard => {
  const person = member?.person;
  return {
    initials: initials(person?.name),
    name: allFirstLettersUpperCase(shortName(person?.name)),
    cpf: cpfFormat(person?.identity) || '---',
    phoneNumber: person?.phones?.[0]?.phone,
    mail: person?.emails?.[0]?.email,
    companyName: company?.businessName,
    cardNumber: member?.activeCard?.number,
    cardName: allFirstLettersUpperCase(person?.shortName),
    confirmed: true,
  };
};

/** The whole family, the holder first. Members without a card are included. */
export const combineCards = (holder: Maybe<Beneficiary>, company: Maybe<Company>): UserCard[] =>
  [holder, ...(holder?.dependents ?? [])].map((member) => formatUserCard(member, company));

export const translateEnumGender = (gender: Maybe<string>): string =>
  genders.get(gender ?? '') ?? '---';

const genders = new Map([
  ['MALE', 'Masculino'],
  ['FEMALE', 'Feminino'],
  ['OTHER', 'Outro'],
]);
