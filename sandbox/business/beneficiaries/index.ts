/*
 * Answers questions about profiles and families and changes them. The token's claims decide whose
 * data a request reaches: a session stays with its own person, while a service token can ask for
 * others. Lookups flatten families with `withFamily`, and changes are written into the found
 * objects themselves. The life of temporary cards is kept by world, where the steering control
 * changes it.
 */
import { randomInt } from 'node:crypto';
import { number } from 'yup';
import { type Context, type Fields, GatewayError } from '../../graphql';
import { isEmail, signedIn } from '../../services/accounts';
import { control, strict } from '../../steering';
import { type World, worldData } from '../../world';
import type { Domain } from '../domain';
import type { Beneficiary, BeneficiaryProfile } from './data';

interface MemberUpdate {
  newIdentity?: string | null;
  newPhone?: { phone?: string | null } | null;
  newEmail?: { email?: string | null } | null;
}

/** People's profiles, companies and families in the benefit programme. */
const fields: Fields = {
  Beneficiary_profilesByIdentity(
    { identity }: { identity?: string | null },
    { world, claims }: Context,
  ): BeneficiaryProfile[] {
    // A session may leave out the identity and then gets its own profiles. Other tokens must name
    // a CPF, or the next check refuses them.
    if (identity == null && claims.use === 'session') return signedIn(world, claims).profiles;
    if (!/^\d{11}$/.test(identity ?? '')) {
      throw new GatewayError('identity must be a CPF of 11 digits', { statusCode: 400 });
    }
    if (claims.use === 'session' && signedIn(world, claims).cpf !== identity) {
      throw new GatewayError('Forbidden resource', { statusCode: 403 });
    }
    // An unknown CPF gives an empty list, not an error.
    return world.people.find(({ cpf }) => cpf === identity)?.profiles ?? [];
  },

  // A card that is not made yet has the number null and so is not found.
  Beneficiary_beneficiaryByCard: ({ cardNumber }: { cardNumber: string }, { world }) =>
    members(world).find(({ activeCard }) => activeCard?.number === cardNumber) ?? null,

  Beneficiary_updateProfileAdmin(
    { profileId, admin }: { profileId: string; admin: boolean },
    { world, claims },
  ) {
    // Only the app itself may ask this, not a signed-in person.
    if (claims.use !== 'service') throw new GatewayError('Forbidden resource', { statusCode: 403 });
    // One profile id can turn up in several families, as separate objects. All matches are
    // collected, so that the change reaches each of them.
    const profiles = members(world).flatMap(({ profile }) =>
      profile.id === profileId ? [profile] : [],
    );
    if (profiles.length === 0) throw new GatewayError('Profile not found', { statusCode: 404 });
    for (const profile of profiles) profile.admin = admin;
    return true;
  },

  Beneficiary_updateDependent(
    { beneficiaryID, data }: { beneficiaryID: string; data: MemberUpdate },
    { world, claims },
  ) {
    // Only dependents directly below the person's own profiles are searched. A profile from
    // `dependentProfile` has none there, so a dependent can't change the holder or siblings.
    const dependent = signedIn(world, claims)
      .profiles.flatMap(({ beneficiary }) => beneficiary.dependents)
      .find(({ id }) => id === beneficiaryID);
    if (!dependent) throw new GatewayError('Beneficiary not found', { statusCode: 404 });

    const identity = data.newIdentity;
    const phone = data.newPhone?.phone;
    const email = data.newEmail?.email;
    // Each check gives a message or false, and all run before the first change, so an answer lists
    // every wrong field and nothing is half updated. Null or missing values are skipped and leave
    // the old ones in place.
    const reasons = [
      identity != null && !isCpf(identity) && 'data.must be a valid identity/CPF number',
      phone != null &&
        !/^\+55\d{10,11}$/.test(phone) &&
        "newPhone.must be a valid phone number, with leading '+', intl and region code",
      email != null && !isEmail(email) && 'newEmail.email must be an email',
    ].filter((reason) => reason !== false);
    if (reasons.length > 0) {
      const response = { statusCode: 400, message: reasons, error: 'Bad Request' };
      throw new GatewayError('Bad Request Exception', { extensions: { exception: { response } } });
    }

    const { person } = dependent;
    if (identity) person.identity = identity;
    // The new phone replaces the whole list, as does the new email.
    if (phone) person.phones = [{ phone }];
    if (email) person.emails = [{ email }];
    return { ...dependent, dependents: [] };
  },

  Beneficiary_generateTemporaryCard(
    { input }: { input: { identity?: string | null; refreshTemporaryCardNumber?: boolean | null } },
    { world, claims },
  ) {
    const family = signedIn(world, claims).profiles.flatMap(withFamily);
    // The same person can be found more than once, because a dependent also stands in the holder's
    // list.
    const found = family.filter(({ person }) => person.identity === input.identity);
    const [first] = found;
    if (!first) throw new GatewayError('Beneficiary not found', { statusCode: 404 });
    if (!first.activeCard) throw new GatewayError('Card not found', { statusCode: 404 });

    // Without a temporary card the date is NaN, and a comparison with NaN is false, so a new card
    // is made.
    const isUsable = Date.parse(first.temporaryCard?.expire_at ?? '') > Date.now();
    if (input.refreshTemporaryCardNumber || !isUsable) {
      const temporaryCard = {
        temporaryCardNumber: `6372${String(randomInt(1e12)).padStart(12, '0')}`,
        created_at: new Date().toISOString(),
        expire_at: new Date(Date.now() + lifeOf(world).seconds * 1000).toISOString(),
      };
      // The found objects don't share this field, so each must get the card. Otherwise the next
      // answer would depend on which one is found first.
      for (const beneficiary of found) beneficiary.temporaryCard = temporaryCard;
    }
    return { ...first.temporaryCard, name: first.person.shortName };
  },
};

export const beneficiaries: Domain = {
  fields,
  forTheApp: ['Beneficiary_profilesByIdentity', 'Beneficiary_updateProfileAdmin'],
  steering: [
    control('temporary-card', strict({ seconds: number().required() }), (life, world) => {
      // Cards that exist already keep their `expire_at`; only later ones get the new life.
      Object.assign(lifeOf(world), life);
    }),
  ],
};

/** How long the next temporary card numbers are valid. */
const lifeOf = worldData(() => ({ seconds: 300 }));

/**
 * May list a person several times, once for each family view.
 */
const members = (world: World): Beneficiary[] =>
  world.people.flatMap(({ profiles }) => profiles.flatMap(withFamily));

/** Everybody whose data the profile's owner may see. */
export const withFamily = ({ beneficiary }: BeneficiaryProfile): Beneficiary[] => [
  beneficiary,
  ...beneficiary.dependents,
  ...(beneficiary.holder ? [beneficiary.holder, ...beneficiary.holder.dependents] : []),
];

/**
 * Numbers of one repeated digit would pass the sums, so they are refused first. For a CPF
 * beginning with 111444777, the weights 10 to 2 give the sum 162, and 1620 % 11 is 3, the tenth
 * digit. The eleventh is checked likewise with the weights 11 to 2. A remainder of 10 counts as 0.
 */
function isCpf(text: string): boolean {
  if (!/^\d{11}$/.test(text) || /^(\d)\1+$/.test(text)) return false;
  return [9, 10].every((length) => {
    const sum = [...text.slice(0, length)].reduce(
      (total, digit, at) => total + Number(digit) * (length + 1 - at),
      0,
    );
    return ((sum * 10) % 11) % 10 === Number(text[length]);
  });
}
