import type { Beneficiary, Company, FamilyMember } from '@/records/beneficiary';
import type { FamilyCard } from '@/records/card';
import type { Given } from '@/records/given';
import { allFirstLettersUpperCase } from '@/services/text';

type Maybe<T> = T | null | undefined;

/** Only some requests ask for the temporary card. */
type WithTemporaryCard = Given<{
  temporaryCard: Given<{ temporaryCardNumber: string; created_at: string; expire_at: string }>;
}>;

/**
 * The cards that a person may see. A holder sees those of the family. A dependent sees only the own
 * card, unless the holder has given the dependent the right to administer the family.
 */
export function getBeneficiaryFamilyInfo(
  beneficiary: Maybe<Beneficiary & WithTemporaryCard>,
  company?: Maybe<Company>,
): FamilyCard[] {
  const root = getRootBeneficiary(beneficiary);

  const withCard = (root?.dependents ?? []).filter((dependent) => dependent?.activeCard);
  return [
    { ...cardOf(root, company), type: root?.profile?.isHolder === true ? 'holder' : 'dependent' },
    ...withCard.map((dependent) => cardOf(dependent, company)),
  ];
}

/** The person whose family is shown: the holder if the dependent has that right, else the person. */
export function getRootBeneficiary<Person extends Maybe<Beneficiary>>(beneficiary: Person) {
  const profile = beneficiary?.profile;
  const seesHolder = profile?.admin === true && profile.isHolder === false;
  return (seesHolder && beneficiary?.holder) || beneficiary;
}

export const getCardLastNumbers = (cardNumber: Maybe<string>) => cardNumber?.slice(-4);

export const getBeneficiaryFirstName = (fullName: Maybe<string>) => fullName?.split(' ')[0];

function cardOf(
  member: Maybe<FamilyMember & WithTemporaryCard>,
  company: Maybe<Company>,
): FamilyCard {
  return {
    id: member?.id,
    name: member?.person?.name,
    identity: member?.person?.identity,
    cardNumber: member?.activeCard?.number,
    temporaryCardNumber: member?.temporaryCard?.temporaryCardNumber,
    companyName: allFirstLettersUpperCase(company?.businessName),
    cardName: allFirstLettersUpperCase(member?.person?.shortName),
    created_at: member?.temporaryCard?.created_at,
    expire_at: member?.temporaryCard?.expire_at,
    dependentNumber: member?.legacy?.dependent,
    type: 'dependent',
    isHolder: member?.profile?.isHolder === true,
  };
}
