import dayjs from 'dayjs';
import { type DateTime, parseISODate } from './dateTime';

/**
 * Reads a date that a service has sent, in the phone's time zone. Gives undefined if it is missing or
 * unreadable. A text without a time means that day in the phone's time zone.
 */
export function readDate(text?: string | null): DateTime | undefined {
  const date = text ? parseISODate(text) : undefined;
  return date?.isValid() ? date : undefined;
}

/** Reads a day typed as "DD/MM/YYYY". Gives undefined if there is no such day. */
export function readDay(text?: string | null): Date | undefined {
  const date = dayjs(text ?? '', 'DD/MM/YYYY', true);
  return date.isValid() ? date.toDate() : undefined;
}
