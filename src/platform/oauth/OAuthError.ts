/*
 * Gives sign-in failures a code to test; without a message, the code serves as one.
 */
import type { OAuthErrorCode } from './types';

export class OAuthError extends Error {
  constructor(
    readonly code: OAuthErrorCode,
    message: string = code,
  ) {
    super(message);
    this.name = 'OAuthError';
  }
}
