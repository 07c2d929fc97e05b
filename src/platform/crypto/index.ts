import type { Crypto } from './types';

export const crypto: Crypto = {
  randomBytes: (count) => globalThis.crypto.getRandomValues(new Uint8Array(count)),
  randomUuid: () => globalThis.crypto.randomUUID(),
};
