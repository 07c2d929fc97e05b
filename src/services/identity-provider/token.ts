import { claimMessagingToken } from '@/services/push/messagingToken';
import { getItem, setItem } from '@/services/storage/plain';

/** The claims in the session token. */
export type TokenClaims = {
  /** When the token expires, in seconds since 1970. */
  exp?: number;
  /** When the token was created, in seconds since 1970. */
  iat?: number;
  sub?: string;
  email?: string;
  name?: string;
  profiles?: unknown;
  mobile_number?: string;
  identity?: string;
  /** The person's id at the service that manages the accounts. */
  uuid?: string;
  /** 0 if the person's face was never recognised. */
  facematch?: unknown;
};

export const getTokenFromStorage = () => getItem('token');

export const getToken = async () => getTokenFromStorage();

/** When the phone got the session token, by the phone's clock, which may be wrong by days. */
let arrival: { token: string; at: number } | undefined;

export async function storeToken(token: string): Promise<void> {
  await setItem('token', token);
  arrival = { token, at: Date.now() };
  await claimMessagingToken(decodeJWT(token)?.sub ?? '');
}

/**
 * Whether the token has expired, counted from its arrival if that is known, so a wrong clock is fine. An
 * arrival in the future is forgotten: the clock was put back since.
 */
export function hasExpired(token: string, { exp, iat }: TokenClaims): boolean {
  if (exp === undefined) return false;
  const now = Date.now();
  if (arrival && arrival.at > now) arrival = undefined;
  const came = arrival?.token === token ? arrival.at : undefined;
  const isTimed = came !== undefined && iat !== undefined;
  return (isTimed ? came + (exp - iat) * 1000 : exp * 1000) < now;
}

/** The claims of a token, or null if the text is not a token. */
export function decodeJWT(token: string): TokenClaims | null {
  try {
    return decodeClaims(token);
  } catch {
    return null;
  }
}

/** Reads the claims of a token without checking its signature. Fails if the text is not a token. */
export function decodeClaims(token: string): TokenClaims {
  const payload = token.split('.')[1];
  if (!payload) throw new Error('Invalid token specified: missing part #2');
  const bytes = atob(payload.replace(/-/g, '+').replace(/_/g, '/'));
  const text = new TextDecoder().decode(Uint8Array.from(bytes, (char) => char.charCodeAt(0)));
  const claims: unknown = JSON.parse(text, asText);
  if (!(claims instanceof Object)) throw new Error('Invalid token specified: no claims');
  return claims;
}

/** Some tokens have numbers for texts that consist of digits. A CPF loses its zeros in front by that. */
function asText(name: string, value: unknown) {
  if (typeof value !== 'number') return value;
  if (name === 'identity') return String(value).padStart(11, '0');
  return ['sub', 'uuid', 'mobile_number'].includes(name) ? String(value) : value;
}
