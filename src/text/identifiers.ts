import { randomUUID } from '@/platform/crypto';

/** A new random identifier: a version-4 UUID in lower case. */
export const uuid = () => randomUUID().toLowerCase();
