import type { Beneficiary, BeneficiaryProfile, Company, FamilyMember } from '@/records/beneficiary';
import type { FamilyCard } from '@/records/card';
import { getRootBeneficiary } from '@/services/beneficiary';

type Maybe<T> = T | null | undefined;

/** The profile of a card's owner, and whether the owner may see the whole family's cards. */
type CardProfileInfo = { profileId: Maybe<string>; admin: Maybe<boolean> };

/** A card with the rights of its owner. */
export type MemberCard = FamilyCard & CardProfileInfo;

type Profiles = ReadonlyMap<string, CardProfileInfo>;

/** The groups of companies whose holders may choose who sees the family's cards. */
const ADMIN_GROUP_IDS = new Set(['183', '184', '185', '186', '187', '220', '221', '11']);

export const canManageCards = (beneficiary: Maybe<Beneficiary>, company: Maybe<Company>) =>
  beneficiary?.profile?.isHolder === true && ADMIN_GROUP_IDS.has(String(company?.group?.id));

/** The profiles by card number, from the list of the signed-in user's profiles. */
export function buildProfilesByCardNumber(
  profiles: Maybe<readonly BeneficiaryProfile[]>,
): Profiles {
  const found = new Map<string, CardProfileInfo>();
  for (const { id, admin, beneficiary } of profiles ?? []) {
    const { profile, activeCard, dependents, holder } = beneficiary ?? {};
    if (activeCard?.number) {
      found.set(activeCard.number, {
        profileId: profile?.id || id,
        admin: profile?.admin ?? admin,
      });
    }
    const family = [...(dependents ?? []), holder, ...(holder?.dependents ?? [])];
    for (const member of family) note(found, member?.activeCard?.number, member);
  }
  return found;
}

/** The profiles by card number, from the signed-in person's own family data. */
export const buildFallbackProfilesByCardNumber = (beneficiary: Maybe<Beneficiary>): Profiles =>
  profilesBy(beneficiary, (member) => member.activeCard?.number);

export const buildProfilesByBeneficiaryId = (beneficiary: Maybe<Beneficiary>): Profiles =>
  profilesBy(beneficiary, (member) => member.id);

export const attachProfilesToCards = (
  cards: readonly FamilyCard[],
  byCardNumber: Profiles,
  fallback: Profiles,
): MemberCard[] =>
  cards.map((card) => {
    const number = card.cardNumber ?? '';
    const { profileId, admin } = byCardNumber.get(number) ?? fallback.get(number) ?? {};
    return { ...card, profileId, admin };
  });

/** The profile id of a card's owner, from the first source that has it. Otherwise undefined. */
export function resolveMemberProfileId(
  card: MemberCard,
  byCardNumber: Profiles,
  fallback: Profiles,
  byBeneficiaryId: Profiles,
): string | undefined {
  const number = card.cardNumber ?? '';
  return (
    card.profileId ||
    byCardNumber.get(number)?.profileId ||
    fallback.get(number)?.profileId ||
    byBeneficiaryId.get(card.id ?? '')?.profileId ||
    undefined
  );
}

/** Changes a member's right everywhere in the profiles. Parts without this member stay the same objects. */
export function updateProfilesAdmin(
  profiles: readonly BeneficiaryProfile[],
  profileId: string,
  admin: boolean,
): readonly BeneficiaryProfile[] {
  const changeMember = <Member extends FamilyMember | null>(member: Member): Member =>
    member?.profile && String(member.profile.id) === profileId
      ? { ...member, profile: { ...member.profile, admin } }
      : member;

  const changeFamily = <Root extends Maybe<Beneficiary>>(root: Root): Root => {
    if (!root) return root;
    const changed = changeMember(root);
    const dependents = root.dependents && changeEach(root.dependents, changeMember);
    return dependents === root.dependents ? changed : { ...changed, dependents };
  };

  return changeEach(profiles, (item) => {
    const { beneficiary } = item;
    const isMeant = String(item.id || beneficiary?.profile?.id) === profileId;
    const family = changeFamily(beneficiary);
    const holder = changeFamily(beneficiary?.holder);
    const changed = holder === beneficiary?.holder ? family : { ...family, holder };
    if (changed === beneficiary && !isMeant) return item;
    return { ...item, beneficiary: changed, ...(isMeant && { admin }) };
  });
}

export const splitCardsByRole = <Card extends FamilyCard>(cards: readonly Card[] = []) => ({
  cleanedHolder: cards.find(({ type }) => type === 'holder'),
  cleanedDependents: cards.filter(({ type }) => type === 'dependent'),
});

export const getFirstName = (name: Maybe<string>) => name?.split(' ')[0] || 'Usuário';

function profilesBy(
  beneficiary: Maybe<Beneficiary>,
  keyOf: (member: FamilyMember) => Maybe<string>,
): Profiles {
  const found = new Map<string, CardProfileInfo>();
  const root = getRootBeneficiary(beneficiary);
  for (const member of [root, ...(root?.dependents ?? [])]) {
    if (member) note(found, keyOf(member), member);
  }
  return found;
}

function note(
  found: Map<string, CardProfileInfo>,
  key: Maybe<string>,
  member: Maybe<FamilyMember>,
) {
  if (key) found.set(key, { profileId: member?.profile?.id, admin: member?.profile?.admin });
}

/** Like `map`, but gives the same list back if no item has changed. */
function changeEach<Item>(items: readonly Item[], change: (item: Item) => Item): readonly Item[] {
  const changed = items.map(change);
  return changed.some((item, position) => item !== items[position]) ? changed : items;
}
