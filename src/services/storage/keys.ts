export const TERMS_STORAGE_KEYS = {
  USER_TERMS: 'user.terms-vorna-v2',
  LOGIN_TERMS: 'login_terms_accepted_v2',
} as const;

/** Kept by the phone's keychain instead of the plain store. */
export const SECURE_KEYS: readonly string[] = ['token', 'refreshToken', 'refundBindedToken'];
