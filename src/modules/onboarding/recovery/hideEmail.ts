/** Shows of an address's name only the first and the last character. */
export const hideEmail = (email: string): string => {
  const at = email.indexOf('@');
  return [...email].map((sign, place) => (place > 0 && place < at - 1 ? '*' : sign)).join('');
};
