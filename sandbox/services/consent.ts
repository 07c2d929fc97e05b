/*
 * Keeps consents in `world.consents`, as a set of purpose ids for each person. Receipts add to the
 * set, and the profile lookup reads it. Both use the identifier in lower case as the key, so they
 * must keep treating it alike.
 */
import { HttpError, isRecord, jsonBody, type Route } from '../router';
import { sandboxSettings } from '../settings';
import { bearer } from '../tokens';

/**
 * Only tokens and ids are read from these settings, so no origin is needed.
 */
const settings = sandboxSettings('');
const collections = [
  settings.ONE_TRUST_TOKEN,
  settings.ONE_TRUST_TOKEN_VORNA,
  settings.ONE_TRUST_HEALTH_INCENTIVE_TOKEN,
];
export const purposeIds = [
  settings.ONE_TRUST_ID,
  settings.ONE_TRUST_ID_VORNA,
  settings.ONE_TRUST_ID_BIO_VORNA,
  settings.ONE_TRUST_HEALTH_INCENTIVE_ID,
];

/** Stores people's consents, by the e-mail address or CPF in the receipts. */
export const consentRoutes: Route[] = [
  {
    method: 'GET',
    path: '/consent/v2/datasubjects/profiles',
    handle({ headers }, world) {
      if (bearer(headers.authorization) !== settings.ONE_TRUST_PROFILES_TOKEN) {
        throw new HttpError(401, 'Unauthorized');
      }
      const { identifier } = headers;
      if (typeof identifier !== 'string' || identifier === '') {
        throw new HttpError(400, 'The header identifier is missing');
      }
      // An unknown person gets an empty list and not an error. The answer repeats the identifier
      // as it was sent.
      const given = world.consents.get(identifier.toLowerCase());
      const Purposes = [...(given ?? [])].map((Id) => ({ Id, Status: 'ACTIVE' }));
      return { body: { content: given ? [{ Identifier: identifier, Purposes }] : [] } };
    },
  },
  {
    method: 'POST',
    path: '/request/v1/consentreceipts',
    handle(request, world) {
      // `test` must be given as true or false, but its value changes nothing here.
      const { identifier, test, requestInformation, purposes } = jsonBody(request);
      if (typeof identifier !== 'string' || identifier === '' || typeof test !== 'boolean') {
        throw new HttpError(400, 'A receipt needs an identifier (text) and test (true or false)');
      }
      if (!collections.some((known) => known === requestInformation)) {
        throw new HttpError(401, 'Unknown requestInformation');
      }
      const ids = Array.isArray(purposes)
        ? purposes.map((purpose: unknown) => (isRecord(purpose) ? String(purpose.Id) : ''))
        : [];
      // A single unknown id refuses the whole receipt before anything is stored.
      if (ids.length === 0 || ids.some((id) => !purposeIds.includes(id))) {
        throw new HttpError(400, 'A receipt needs purposes, each with a known Id');
      }
      const subject = identifier.toLowerCase();
      // Adds to earlier consents: after receipts for A and then for A and B, the set holds A and
      // B. No receipt removes one.
      world.consents.set(subject, new Set([...(world.consents.get(subject) ?? []), ...ids]));
      return { body: { receipt: `receipt-${Date.now()}` } };
    },
  },
  // Notices report here that they were shown.
  {
    method: 'POST',
    path: '/request/v1/privacyNotices/stats/views',
    handle: () => ({ status: 204 }),
  },
];
