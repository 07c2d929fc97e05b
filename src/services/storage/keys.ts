export const TERMS_STORAGE_KEYS = {
  USER_TERMS: 'user.terms-vorna-v2',
  LOGIN_TERMS: 'login_terms_accepted_v2',
} as const;

/** The keys whose values are stored encrypted, in the phone's keychain. */
export const SECURE_KEYS: readonly string[] = ['token', 'refreshToken', 'refundBindedToken'];
