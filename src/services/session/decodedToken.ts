import { decodeClaims, getToken, type TokenClaims } from '@/services/identity-provider';

/** The claims of the stored session token. */
export async function decodedToken(): Promise<TokenClaims> {
  const token = await getToken();
  if (!token) throw new Error('Token not found');
  return decodeClaims(token);
}
