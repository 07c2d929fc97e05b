import type { Crypto } from './types';

export const crypto: Crypto = {
  randomBytes: (count) => globalThis.crypto.getRandomValues(new Uint8Array(count)),

  // Browsers have `crypto.randomUUID` only on localhost and with https.
  randomUuid: () =>
    'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'
      .replace(/x/g, () => oneOf('0123456789abcdef'))
      .replace('y', () => oneOf('89ab')),
};

/** Gives one of the characters by chance. Their number has to divide 256, so that each is as likely. */
const oneOf = (characters: string) =>
  characters.charAt((crypto.randomBytes(1)[0] ?? 0) % characters.length);
