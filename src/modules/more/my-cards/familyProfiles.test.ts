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

const member = (id: string, isHolder = false): FamilyMember => ({
  id,
  activeCard: { number: `card-${id}` },
  profile: { id: `profile-${id}`, admin: isHolder, isHolder },
});
const [holder, son, daughter] = [member('1', true), member('2'), member('3')];
const family = { ...holder, dependents: [son, daughter] };

/** The holder's profile, and that of the daughter who works for the same company. */
const profiles = [
  { id: 'profile-1', beneficiary: family },
  { id: 'profile-3', beneficiary: { ...daughter, holder: family } },
];

test.each([
  ['a holder of a listed group', true, '11', true],
  ['a holder of another group', true, '180', false],
  ['a dependent of a listed group', false, '11', false],
])('%s may manage: %s, %s: %s', (_, isHolder, id, may) => {
  expect(canManageCards({ profile: { isHolder } }, { group: { id } })).toBe(may);
});

test('a new right shows on the card of its owner alone, wherever the profiles name it', () => {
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
  expect(changed[1]?.beneficiary?.holder?.dependents?.[0]?.profile?.admin).toBe(true);
  expect(updateProfilesAdmin(profiles, 'nobody', true)).toBe(profiles);
});

test('where the list of profiles knows a card not, the own record does', () => {
  const cards = getBeneficiaryFamilyInfo(family);
  const fallback = buildFallbackProfilesByCardNumber(family);
  const known = attachProfilesToCards(cards, buildProfilesByCardNumber(null), fallback);
  expect(known.map(({ profileId }) => profileId)).toEqual(['profile-1', 'profile-2', 'profile-3']);

  const { cleanedHolder, cleanedDependents } = splitCardsByRole(known);
  expect([cleanedHolder?.id, cleanedDependents.map(({ id }) => id)]).toEqual(['1', ['2', '3']]);
});
