import { inTime } from '@/services/timing';
import { settings } from '@/settings';

type Answer = { candidates: { rating?: number }[] };

/** Looks an address up in the places search. Gives undefined if the search doesn't know the place. */
export async function getDetailsFromGooglePlaces(address: string) {
  const { GOOGLE_PLACES_URL, GOOGLE_PLACES_FIELDS, GOOGLE_PLACES_KEY } = settings;
  const url = `${GOOGLE_PLACES_URL}&fields=${GOOGLE_PLACES_FIELDS}&key=${GOOGLE_PLACES_KEY}&input=${encodeURIComponent(address)}`;
  const { candidates }: Answer = await inTime(async (signal) => {
    const answer = await fetch(url, { signal, headers: { 'Content-Type': 'application/json' } });
    return answer.json();
  });
  return candidates[0];
}
