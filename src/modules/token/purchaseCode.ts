import { hmac } from '@noble/hashes/hmac.js';
import { sha1 } from '@noble/hashes/legacy.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { digitsOf } from '@/services/text';

/** How many seconds a code is valid. Codes change at :00 and :30 of the phone's clock. */
export const COUNTER_LIMIT = 30;

const DIGITS = 5;

/** The code of a card at a time (RFC 6238 with SHA-1). Undefined without a card number. */
export function purchaseCode(cardNumber: string, time: number): string | undefined {
  const key = keyOf(cardNumber);
  if (key.length === 0) return undefined;
  const counter = new DataView(new ArrayBuffer(8));
  counter.setBigUint64(0, BigInt(stepOf(time)));
  const hash = hmac(sha1, key, new Uint8Array(counter.buffer));
  const offset = (hash.at(-1) ?? 0) & 0xf;
  const code = new DataView(hash.buffer, hash.byteOffset).getUint32(offset) & 0x7fffffff;
  return String(code % 10 ** DIGITS).padStart(DIGITS, '0');
}

/** The number of the 30-second step to which a time belongs. Each step has its own code. */
export const stepOf = (time: number): number => Math.floor(time / 1000 / COUNTER_LIMIT);

/** Whole seconds until the code changes, from 1 to 30. */
export const getRemainingTime = (time: number): number =>
  COUNTER_LIMIT - (Math.floor(time / 1000) % COUNTER_LIMIT);

/**
 * The key is the card number's digits as ASCII text. The system that authorises purchases has to form it
 * in the same way, or pharmacies refuse every code. Its owner still has to confirm it: see docs/stores.md.
 */
const keyOf = (cardNumber: string) => utf8ToBytes(digitsOf(cardNumber));
