import dayjs from 'dayjs';
import { type DateTime, parseISODate } from './toolkit';

/**
 * A date of a service in the device's time zone; nothing when it is missing or unreadable. A text
 * that names a day alone means that day here.
 */
export function readDate(text?: string | null): DateTime | undefined {
  const date = text ? parseISODate(text) : undefined;
  return date?.isValid() ? date : undefined;
}

/** The start of the day that was typed as "DD/MM/YYYY"; nothing for a day that no month has. */
export function readDay(text?: string | null): Date | undefined {
  const date = dayjs(text ?? '', 'DD/MM/YYYY', true);
  return date.isValid() ? date.toDate() : undefined;
}
