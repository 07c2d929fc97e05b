/**
 * Source of random values: as many bytes as asked for, or a UUID as text.
 */
export type Crypto = {
  randomBytes(count: number): Uint8Array;
  randomUuid(): string;
};
