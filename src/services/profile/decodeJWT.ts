import { decodeClaims, type TokenClaims } from '@/services/identity-provider';

/** The claims of a token; null when the text is none. */
export function decodeJWT(token: string): TokenClaims | null {
  try {
    return decodeClaims(token);
  } catch {
    return null;
  }
}
