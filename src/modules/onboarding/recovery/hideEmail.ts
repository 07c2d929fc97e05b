/** Hides the part before the "@", except for its first and last character. */
export const hideEmail = (email: string): string => {
  const at = email.indexOf('@');
  return [...email].map((sign, place) => (place > 0 && place < at - 1 ? '*' : sign)).join('');
};
