/*
 * Checks who may manage the cards, how a changed right spreads through the nested profiles, and
 * where a card's profile comes from if the list lacks it. The tests share one small family, which
 * the updates must leave unchanged because later tests read it again.
 */
import type { FamilyMember } from '@/records/beneficiary';
import { getBeneficiaryFamilyInfo } from '@/services/beneficiary';
import {
  attachProfilesToCards,
  buildFallbackProfilesByCardNumber,
  buildProfilesByCardNumber,
  canManageCards,
  splitCardsByRole,
  updateProfilesAdmin,
} from './familyProfiles';

/**
 * Every id derives from one number: `member('2')` has the card 'card-2', the profile 'profile-2'
 * and no admin right.
 */
const member = (id: string, isHolder = false): FamilyMember => ({
  id,
  activeCard: { number: `card-${id}` },
  profile: { id: `profile-${id}`, admin: isHolder, isHolder },
});
const [holder, son, daughter] = [member('1', true), member('2'), member('3')];
const family = { ...holder, dependents: [son, daughter] };

/** The profiles of the holder and of the daughter, who works for the same company. */
const profiles = [
  { id: 'profile-1', beneficiary: family },
  { id: 'profile-3', beneficiary: { ...daughter, holder: family } },
];

// The last two rows each break one condition, which shows that neither the role nor the group is
// enough alone.
test.each([
  ['a holder of a listed group', true, '11', true],
  ['a holder of another group', true, '180', false],
  ['a dependent of a listed group', false, '11', false],
])('whether %s may manage the cards (isHolder: %s, group: %s): %s', (_, isHolder, id, may) => {
  expect(canManageCards({ profile: { isHolder } }, { group: { id } })).toBe(may);
});

test('a new right changes only the card of its owner, in all profiles that contain the owner', () => {
  // The son has no entry of his own in `profiles`. He appears only among the dependents of the
  // holder, once in each entry.
  const changed = updateProfilesAdmin(profiles, 'profile-2', true);
  const cards = attachProfilesToCards(
    getBeneficiaryFamilyInfo(family),
    buildProfilesByCardNumber(changed),
    new Map(),
  );
  expect(cards.map(({ profileId, admin }) => [profileId, admin])).toEqual([
    ['profile-1', true],
    ['profile-2', true],
    ['profile-3', false],
  ]);
  // The daughter's entry reaches the son through her `holder`. It comes last when the map is built
  // and overwrites earlier values for 'card-2', so an old right left here would win.
  expect(changed[1]?.beneficiary?.holder?.dependents?.[0]?.profile?.admin).toBe(true);
  // `toBe` compares identity: without a match the very same list has to come back.
  expect(updateProfilesAdmin(profiles, 'nobody', true)).toBe(profiles);
});

test('cards that the list of profiles lacks get their profile from the signed-in family', () => {
  const cards = getBeneficiaryFamilyInfo(family);
  const fallback = buildFallbackProfilesByCardNumber(family);
  // A null list gives an empty map, so each lookup has to use the fallback.
  const known = attachProfilesToCards(cards, buildProfilesByCardNumber(null), fallback);
  expect(known.map(({ profileId }) => profileId)).toEqual(['profile-1', 'profile-2', 'profile-3']);

  const { cleanedHolder, cleanedDependents } = splitCardsByRole(known);
  expect([cleanedHolder?.id, cleanedDependents.map(({ id }) => id)]).toEqual(['1', ['2', '3']]);
});
