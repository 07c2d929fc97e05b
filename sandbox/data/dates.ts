/** Dates relative to now, so that the sandbox's data never get old. */

export const daysAgo = (days: number, time = '12:00'): string => {
  const date = new Date();
  date.setDate(date.getDate() - days);
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  date.setHours(hours, minutes, 0, 0);
  return new Date(Math.min(date.getTime(), Date.now())).toISOString();
};

export const daysAhead = (days: number): string =>
  new Date(Date.now() + days * 24 * 60 * 60 * 1000).toISOString();

/** The next date with this day of the month, as "DD/MM". */
export function nextRenewal(day: number): string {
  const now = new Date();
  const month = now.getDate() < day ? now.getMonth() : now.getMonth() + 1;
  const date = new Date(now.getFullYear(), month, day);
  return `${two(date.getDate())}/${two(date.getMonth() + 1)}`;
}

/** The expiry date of a card that is valid for some years, as "MM/YY". */
export function cardExpiry(years: number): string {
  const now = new Date();
  return `${two(now.getMonth() + 1)}/${two((now.getFullYear() + years) % 100)}`;
}

const two = (number: number): string => String(number).padStart(2, '0');
