/*
 * Answers a place search with one fixed candidate, whatever is searched for. The key, the three
 * parameters and the content type are checked in this order, and the first failure decides the
 * status.
 */
import { HttpError, type Route } from '../router';
import { sandboxSettings } from '../settings';

const { GOOGLE_PLACES_KEY } = sandboxSettings('');

/** Searches for a place and gives its ratings. */
export const placesRoutes: Route[] = [
  {
    method: 'GET',
    path: '/places/find',
    handle({ query, headers }) {
      if (query.get('key') !== GOOGLE_PLACES_KEY) throw new HttpError(403, 'Wrong key');
      // An empty value counts as missing.
      for (const name of ['input', 'inputtype', 'fields']) {
        if (!query.get(name)) throw new HttpError(400, `${name} is missing`);
      }
      if (headers['content-type'] !== 'application/json') {
        throw new HttpError(415, 'The header Content-Type must be application/json');
      }
      return { body: { candidates: [{ rating: 4.4 }], status: 'OK' } };
    },
  },
];
