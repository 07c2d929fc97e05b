import dayjs from 'dayjs';

export type DateLike = Date | number | string | null | undefined;

/**
 * Writes a date as the app shows it, in the phone's time zone: "07/03/2024", or "07/03 às 09:05" for the
 * key "DD/MM HH:MM". Gives null for an unreadable date and undefined for an unknown key.
 */
export const formatDate = (value: DateLike, key = 'pt-br') => {
  if (!value) return null;
  const date = dayjs(value);
  if (!date.isValid()) return null;
  if (key === 'pt-br') return date.format('DD/MM/YYYY');
  if (key === 'DD/MM HH:MM') return date.format('DD/MM [às] HH:mm');
};

/** Writes a date such as a birth date: the day in its text, whatever the time and time zone. */
export const formatDay = (text?: string | null) => formatDate(text?.slice(0, 10));
