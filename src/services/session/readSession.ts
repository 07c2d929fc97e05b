import {
  onLoginFailedDecodedToken,
  onLoginFailedExpiredToken,
  onLoginFailedNoTokenFound,
  onLoginFailedRetrieveToken,
} from '@/services/analytics';
import { getTokenFromStorage, hasExpired } from '@/services/identity-provider';
import { decodedToken } from './decodedToken';

type SessionReading = {
  session: 'valid' | 'expired' | 'missing' | 'unreadable';
  /** Why the session can't be read. */
  error?: string;
};

const screen = 'CheckLogin';

/** Reads the stored session, and reports if it is missing or can't be read. */
export async function readSession(): Promise<SessionReading> {
  let token: string | null;
  try {
    token = await getTokenFromStorage();
    if (!token) {
      onLoginFailedNoTokenFound({ risk: 'low', message: 'No token present', screen });
      return { session: 'missing' };
    }
  } catch (failure) {
    const error = textOf(failure);
    const message = `Error retrieving token from storage error: ${error}`;
    onLoginFailedRetrieveToken({ risk: 'medium', message, screen });
    return { session: 'unreadable', error };
  }

  try {
    return { session: hasExpired(token, await decodedToken()) ? 'expired' : 'valid' };
  } catch (failure) {
    const error = textOf(failure);
    const message = `Error decoding token error: ${error}`;
    onLoginFailedDecodedToken({ risk: 'medium', message, screen });
    return { session: 'unreadable', error };
  }
}

/** Not part of `readSession`, because some callers read the session often but report its end once. */
export const reportExpiry = () =>
  onLoginFailedExpiredToken({ risk: 'low', message: 'expired token', screen });

const textOf = (failure: unknown) => (failure instanceof Error ? failure.message : String(failure));
