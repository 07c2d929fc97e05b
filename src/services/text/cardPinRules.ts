import { alphanumerics } from './passwordRules';

/** Rules of the card's PIN. */

export const passwordCardAndConfirmationIsEquals = (pin?: string, confirmation?: string) =>
  pin === confirmation;

export const passwordCardHasMinimumLength = (pin?: string) => alphanumerics(pin) >= 4;

export const passwordCardHasNumber = (pin = '') => /\d/.test(pin);

/** The same digit twice in a row, as in 1101. */
export const passwordCardHasNumberSequence = (pin = '') => /(\d)\1/.test(pin);

/** Four digits that count up, as in 1234. */
export const passwordCardHasNumberSequenceContinuous = (pin = '') =>
  pin.length === 4 && '0123456789'.includes(pin);

/**
 * Whether the PIN is the birth date as people shorten it to four digits: day and month, month and day,
 * month and year, or the year. The date is read as written, so no time zone moves it to another day.
 */
export const passwordCardIsBirthDate = (pin?: string | null, birthDate?: string | null) => {
  const [, year = '', month = '', day = ''] = birthDate?.match(/^(\d{4})-(\d{2})-(\d{2})/) ?? [];
  if (!pin || !year) return false;
  return [day + month, month + day, month + year.slice(2), year].includes(pin);
};
