/** Rules of the app password. */

export const passwordAndConfirmationIsEquals = (password?: string, confirmation?: string) =>
  password === confirmation;

/** At least eight letters or digits; symbols don't count. */
export const passwordHasMinimumLength = (password?: string) => alphanumerics(password) >= 8;

/** The longest password that the sign-in takes. */
export const LONGEST_PASSWORD = 30;

/** The error for a new password with which nobody could sign in. */
export const tooLongPassword = (password = '') =>
  password.length > LONGEST_PASSWORD
    ? `Use no máximo ${LONGEST_PASSWORD} caracteres na senha`
    : undefined;

export const passwordHasNumber = (password = '') => /\d/.test(password);

export const passwordHasUppercaseLetter = (password = '') => /[A-Z]/.test(password);

export const passwordHasLowercaseLetter = (password = '') => /[a-z]/.test(password);

/** No screen uses this yet. One special character is enough, whatever the name says. */
export const passwordContainsOnlySpecialChars = (password = '') => /[^\w\s]/.test(password);

export const alphanumerics = (text = '') => text.replace(/[^A-Za-z0-9]/g, '').length;
