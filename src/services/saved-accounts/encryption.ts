import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { crypto } from '@/platform/crypto';
import { settings } from '@/settings';

// AES-256-CBC in OpenSSL's salted format, as Base64 text. Records of earlier versions have this format,
// so neither the format nor the way in which the key is made can change.

const MAGIC = utf8ToBytes('Salted__');
const SALT_LENGTH = 8;
const KEY_LENGTH = 32;
const IV_LENGTH = 16;

/** Encrypts a text. The result is different each time. */
export const encryptText = (text: string) => {
  const salt = crypto.randomBytes(SALT_LENGTH);
  return toBase64(concatBytes(MAGIC, salt, cipherFor(salt).encrypt(utf8ToBytes(text))));
};

/** Decrypts a text. Fails if it was encrypted in another way. */
export const decryptText = (encrypted: string) => {
  const bytes = fromBase64(encrypted);
  const start = MAGIC.length + SALT_LENGTH;
  const salt = bytes.subarray(MAGIC.length, start);
  const decrypted = cipherFor(salt).decrypt(bytes.subarray(start));
  return new TextDecoder('utf-8', { fatal: true }).decode(decrypted);
};

const cipherFor = (salt: Uint8Array) => {
  const seed = concatBytes(utf8ToBytes(settings.ENCRYPTKEY), salt);
  let block = new Uint8Array();
  let derived = new Uint8Array();
  while (derived.length < KEY_LENGTH + IV_LENGTH) {
    block = md5(concatBytes(block, seed));
    derived = concatBytes(derived, block);
  }
  return cbc(derived.slice(0, KEY_LENGTH), derived.slice(KEY_LENGTH, KEY_LENGTH + IV_LENGTH));
};

const toBase64 = (bytes: Uint8Array) =>
  btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));

const fromBase64 = (text: string) =>
  Uint8Array.from(atob(text), (character) => character.charCodeAt(0));
