import { hmac } from '@noble/hashes/hmac.js';
import { sha1 } from '@noble/hashes/legacy.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';

/** How long a code is good for, in seconds; codes change at :00 and :30 of the phone's clock. */
export const COUNTER_LIMIT = 30;

const DIGITS = 5;

/** The code of a card at a moment (RFC 6238 with SHA-1); nothing for somebody without a card. */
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

/** Which of the clock's steps a moment belongs to; each has its code. */
export const stepOf = (time: number): number => Math.floor(time / 1000 / COUNTER_LIMIT);

/** Whole seconds until the code changes, from 1 to 30. */
export const getRemainingTime = (time: number): number =>
  COUNTER_LIMIT - (Math.floor(time / 1000) % COUNTER_LIMIT);

/**
 * The authorisation of purchases, which lies outside of this app, decides how a card number becomes a
 * key: its digits as ASCII text. Another reading makes every code wrong.
 */
const keyOf = (cardNumber: string) => utf8ToBytes(cardNumber.replace(/[^0-9]/g, ''));
