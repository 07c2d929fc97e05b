import { claimMessagingToken } from '@/services/push/messagingToken';
import { getItem, setItem } from '@/services/storage/plain';

/** What the session token says of its owner. */
export type TokenClaims = {
  /** Seconds since 1970. */
  exp?: number;
  /** When it was issued, likewise. */
  iat?: number;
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

/** When the session token came, by this phone's clock, which may be days away from the server's. */
let arrival: { token: string; at: number } | undefined;

export async function storeToken(token: string): Promise<void> {
  await setItem('token', token);
  arrival = { token, at: Date.now() };
  await claimMessagingToken(decodeJWT(token)?.sub ?? '');
}

/** A token lasts as long as it says, from when it came; one of an earlier run until the time it names. */
export function hasExpired(token: string, { exp, iat }: TokenClaims): boolean {
  if (exp === undefined) return false;
  const came = arrival?.token === token ? arrival.at : undefined;
  const isTimed = came !== undefined && iat !== undefined;
  return (isTimed ? came + (exp - iat) * 1000 : exp * 1000) < Date.now();
}

/** The claims of a token; null when the text is none. */
export function decodeJWT(token: string): TokenClaims | null {
  try {
    return decodeClaims(token);
  } catch {
    return null;
  }
}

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
