import { getItem } from '@/services/storage/plain';

/** What the session token says of its owner. */
export type TokenClaims = {
  /** Seconds since 1970. */
  exp?: number;
  sub?: string;
  email?: string;
  name?: string;
  profiles?: unknown;
  mobile_number?: string;
  identity?: string;
  /** The person's id at the user administration. */
  uuid?: string;
  /** 0 while no face match is on record. */
  facematch?: unknown;
};

export const getTokenFromStorage = () => getItem('token');

export const getToken = async () => getTokenFromStorage();

/** Reads a token's claims without checking its signature; fails when there is nothing to read. */
export function decodeClaims(token: string): TokenClaims {
  const payload = token.split('.')[1];
  if (!payload) throw new Error('Invalid token specified: missing part #2');
  const bytes = atob(payload.replace(/-/g, '+').replace(/_/g, '/'));
  const text = new TextDecoder().decode(Uint8Array.from(bytes, (char) => char.charCodeAt(0)));
  const claims: unknown = JSON.parse(text);
  if (!(claims instanceof Object)) throw new Error('Invalid token specified: no claims');
  return claims;
}
