import { type DateTime, parseISODate } from './toolkit';

/**
 * A date of a service in the device's time zone; nothing when it is missing or unreadable. A text
 * that names a day alone means that day here.
 */
export function readDate(text?: string | null): DateTime | undefined {
  const date = text ? parseISODate(text) : undefined;
  return date?.isValid() ? date : undefined;
}
