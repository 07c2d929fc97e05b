import { crypto } from '@/platform/crypto';

/** A new random identifier: a version-4 UUID in lower case. */
export const uuid = () => crypto.randomUuid().toLowerCase();
