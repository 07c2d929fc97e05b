/*
 * Passes both requests for random values straight to expo-crypto.
 */
import { getRandomBytes, randomUUID } from 'expo-crypto';
import type { Crypto } from './types';

export const crypto: Crypto = {
  randomBytes: (count) => getRandomBytes(count),
  randomUuid: () => randomUUID(),
};
