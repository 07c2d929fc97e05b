/*
 * Answers a search for places and a change of a card's favourites. A search first checks the card,
 * then sifts the places by flags and name, and finally either lists favourites without distances
 * or measures, cuts off and sorts by distance. Both fields use the same favourites map of the
 * world, so a saved favourite shows up as `isBookmarked` in the next search. Malformed input and
 * foreign cards throw, while the refusals of a bookmark come back as ordinary answers with a code.
 */
import { type Context, type Fields, GatewayError } from '../../graphql';
import { signedIn } from '../../services/accounts';
import { withFamily } from '../beneficiaries';
import type { Domain } from '../domain';
import {
  companyWithoutFavourites,
  type Establishment,
  establishmentsOf,
  favouritesOf,
} from './data';

interface Filter {
  cardNumber?: string | null;
  device?: string | null;
  distanceInKm?: string | null;
  latitude?: string | null;
  longitude?: string | null;
  name?: string | null;
  isBookmarked?: boolean | null;
  is24Hours?: boolean | null;
  isChemist?: boolean | null;
  isClinic?: boolean | null;
  isHomeopathy?: boolean | null;
}

/** The pharmacies and clinics that accept the pharmacy benefit, and the favourites of each card. */
const fields: Fields = {
  Establishment_establishments({ filter }: { filter: Filter }, context) {
    if (filter.device !== 'APP') throw refused('device must be APP');
    // The card is optional in a search. If one is given, it must belong to the signed-in person's
    // family, or this call throws; its result isn't needed.
    if (filter.cardNumber != null) findProfile(context, filter.cardNumber);
    const favourites = favouritesOf(context.world).get(filter.cardNumber ?? '') ?? [];
    const answer = (place: Establishment, distance?: number) => ({
      ...place,
      distance: distance?.toFixed(2) ?? null,
      isBookmarked: favourites.includes(place.id),
    });

    const places = establishmentsOf(context.world).filter((place) => suits(place, filter));
    // Favourites can be listed without a position. They then keep the order of the data, and
    // `distance` is null. As soon as a latitude is given, the search by distance below applies,
    // even for favourites.
    if (filter.isBookmarked && filter.latitude == null) {
      return places.filter(({ id }) => favourites.includes(id)).map((place) => answer(place));
    }

    // From here on all three numbers are required, because `decimal` throws for a missing one.
    const latitude = decimal(filter, 'latitude');
    const longitude = decimal(filter, 'longitude');
    const radius = decimal(filter, 'distanceInKm');
    // The distance stays a number until `answer` turns it into text. Sorting the texts would put
    // '10.00' before '9.00'. A place exactly at the radius is still included.
    return places
      .map((place) => ({
        place,
        distance: kilometres({ latitude, longitude }, place),
      }))
      .filter(({ distance }) => distance <= radius)
      .sort((one, other) => one.distance - other.distance)
      .map(({ place, distance }) => answer(place, distance))
      .filter(({ isBookmarked }) => isBookmarked || !filter.isBookmarked);
  },

  Establishment_bookmarkEstablishment(
    {
      bookmark,
    }: {
      bookmark?: {
        cardNumber?: string | null;
        idEstablishment?: string | null;
        remove?: boolean | null;
      } | null;
    },
    context,
  ) {
    const { cardNumber, idEstablishment, remove } = bookmark ?? {};
    const { company } = findProfile(context, cardNumber ?? '');
    // The company is the one of the profile that has this card, so a person with several profiles
    // may be refused for one card and not for another.
    if (company.id === companyWithoutFavourites) {
      const message = 'O cartão não tem permissão para favoritar estabelecimentos';
      return { code: 403, status: 'FORBIDDEN', message };
    }
    const place = establishmentsOf(context.world).find(({ id }) => id === idEstablishment);
    if (!place)
      return { code: 404, status: 'NOT_FOUND', message: 'Estabelecimento não encontrado' };

    const favourites = favouritesOf(context.world);
    // Taking the id out first serves both cases. Removing keeps just the others, and saving again
    // moves the id to the end instead of doubling it: saving '7005' in ['7002', '7005', '7026']
    // gives ['7002', '7026', '7005'].
    const others = (favourites.get(cardNumber ?? '') ?? []).filter((id) => id !== place.id);
    favourites.set(cardNumber ?? '', remove ? others : [...others, place.id]);
    return { code: 200, status: 'OK', message: remove ? 'Favorito removido' : 'Favorito salvo' };
  },
};

export const establishments: Domain = { fields };

/** Whether the place fits the filter. A condition that is false excludes nothing. */
function suits(place: Establishment, filter: Filter): boolean {
  if (filter.is24Hours && !place.is24Hours) return false;
  if (filter.isChemist && !place.isChemist) return false;
  if (filter.isClinic && !place.isClinic) return false;
  if (filter.isHomeopathy && !place.isHomeopathy) return false;
  // Both sides go through `plain`, so 'farmacia' finds 'Farmácia'. Without a name the search text
  // is empty, which every name includes.
  return plain(place.tradeName).includes(plain(filter.name ?? ''));
}

/** Removes accents and writes in capitals, to compare texts. */
const plain = (text: string): string =>
  text.normalize('NFD').replace(/\p{M}/gu, '').trim().toUpperCase();

/** The distance of two points. Ignores that the earth is round, which is exact enough in a town. */
function kilometres(from: Point, to: Point): number {
  // Degrees of longitude get narrower away from the equator, hence the cosine. At latitude -23.5,
  // a step of 0.01 degrees east counts as about 0.0092, which is about 1.02 km.
  const east = (to.longitude - from.longitude) * Math.cos((from.latitude * Math.PI) / 180);
  return 111.2 * Math.hypot(to.latitude - from.latitude, east);
}

type Point = { latitude: number; longitude: number };

function decimal(filter: Filter, name: 'latitude' | 'longitude' | 'distanceInKm'): number {
  const text = filter[name] ?? '';
  // Tested before the conversion, since `Number('')` would be 0 and pass for a real coordinate.
  // '-23.55' and '10' are fine; '10,5', '.5' and '1e3' are refused.
  if (!/^-?\d+(\.\d+)?$/.test(text)) throw refused(`${name} must be a decimal number`);
  return Number(text);
}

/** The signed-in person's profile whose family has the card. */
function findProfile({ world, claims }: Context, cardNumber: string) {
  const profile = signedIn(world, claims).profiles.find((one) =>
    withFamily(one).some(({ activeCard }) => activeCard?.number === cardNumber),
  );
  if (!profile) throw new GatewayError('Forbidden resource', { statusCode: 403 });
  return profile;
}

const refused = (message: string) => new GatewayError(message, { statusCode: 400 });
