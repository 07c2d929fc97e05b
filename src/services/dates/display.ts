import dayjs from 'dayjs';

export type DateLike = Date | number | string | null | undefined;

/**
 * A date as the app shows it, in the device's time zone: "07/03/2024", or "07/03 às 09:05" by the key
 * "DD/MM HH:MM". No readable date gives null, an unknown key nothing.
 */
export const formatDate = (value: DateLike, key = 'pt-br') => {
  if (!value) return null;
  // A text that names a day alone means that day here, not its start in UTC.
  const date = typeof value === 'string' ? dayjs(value).toDate() : new Date(value);
  if (Number.isNaN(date.getTime())) return null;
  const dayAndMonth = `${two(date.getDate())}/${two(date.getMonth() + 1)}`;
  if (key === 'pt-br') return `${dayAndMonth}/${date.getFullYear()}`;
  if (key === 'DD/MM HH:MM') {
    return `${dayAndMonth} às ${two(date.getHours())}:${two(date.getMinutes())}`;
  }
};

/** A date whose time and time zone mean nothing, such as a birth date: the day that its text names. */
export const formatDay = (text?: string | null) => formatDate(text?.slice(0, 10));

const two = (part: number) => String(part).padStart(2, '0');
