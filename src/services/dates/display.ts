import dayjs from 'dayjs';

export type DateLike = Date | number | string | null | undefined;

/**
 * Writes a date as the app shows it, in the phone's time zone: "07/03/2024", or "07/03 às 09:05" for the
 * key "DD/MM HH:MM". Gives null for an unreadable date and undefined for an unknown key.
 */
export const formatDate = (value: DateLike, key = 'pt-br') => {
  if (!value) return null;
  // dayjs reads "2024-03-07" as that day in the phone's time zone; `new Date` would use UTC.
  const date = typeof value === 'string' ? dayjs(value).toDate() : new Date(value);
  if (Number.isNaN(date.getTime())) return null;
  const dayAndMonth = `${two(date.getDate())}/${two(date.getMonth() + 1)}`;
  if (key === 'pt-br') return `${dayAndMonth}/${date.getFullYear()}`;
  if (key === 'DD/MM HH:MM') {
    return `${dayAndMonth} às ${two(date.getHours())}:${two(date.getMinutes())}`;
  }
};

/** Writes a date such as a birth date: the day in its text, whatever the time and time zone. */
export const formatDay = (text?: string | null) => formatDate(text?.slice(0, 10));

const two = (part: number) => String(part).padStart(2, '0');
