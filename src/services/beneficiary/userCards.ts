import type { Beneficiary, Company, FamilyMember } from '@/records/beneficiary';
import { cpfFormat } from '@/services/brazil';
import { allFirstLettersUpperCase, initials, shortName } from '@/services/text';

type Maybe<T> = T | null | undefined;

/** What the screens of the family show of one member. */
export type UserCard = {
  readonly initials: Maybe<string>;
  readonly name: string;
  /** With its mask, or "---". */
  readonly cpf: string;
  /** As it is stored. */
  readonly phoneNumber: Maybe<string>;
  readonly mail: Maybe<string>;
  /** The holder's company, for everybody. */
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

/** The whole family, the holder first; members without a card as well. */
export const combineCards = (holder: Maybe<Beneficiary>, company: Maybe<Company>): UserCard[] =>
  [holder, ...(holder?.dependents ?? [])].map((member) => formatUserCard(member, company));

export const translateEnumGender = (gender: Maybe<string>): string =>
  genders.get(gender ?? '') ?? '---';

const genders = new Map([
  ['MALE', 'Masculino'],
  ['FEMALE', 'Feminino'],
  ['OTHER', 'Outro'],
]);
