import dayjs, { type Dayjs } from 'dayjs';
import 'dayjs/locale/pt-br';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import timezonePlugin from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';
import { getBrowserTimezone, getSettings } from './settings';
import { coalesce } from './values';
import { readInZone, zones } from './zones';

dayjs.extend(utc);
dayjs.extend(timezonePlugin);
dayjs.extend(zones);
dayjs.extend(customParseFormat);
// The app is in Portuguese, whatever the phone's language.
dayjs.locale('pt-br');

/** A point in time with its time zone and language. */
export type DateTime = Dayjs;
export type DateTimeInput = DateTime | Date | string | number;

/** The time zone of all dates: the one in the settings, or else the phone's. */
export const getTimezone = () => {
  const settings = getSettings();
  const stored = settings === 'default' ? undefined : settings.timezone;
  return coalesce(stored, getBrowserTimezone()) ?? 'local';
};

export const now = () => inZone(dayjs(), getTimezone());

/** Reads a date. The result is in UTC, unless the option says to keep the zone. */
export function parseDate(
  value: DateTimeInput,
  keep = false,
  pattern?: string,
  zone?: string,
  locale?: string,
): DateTime {
  const date = read(value, keep, pattern, zone, locale);
  return keep ? date : date.utc();
}

export function parseISODate(text: string, keep = false, zone?: string, locale?: string): DateTime {
  const date = dayjs(text);
  if (keep) return inZone(date, zone || getTimezone());
  return locale ? date.locale(locale) : date;
}

type Formatter = <Value extends DateTimeInput | null | undefined | ''>(
  value: Value,
  keep?: boolean,
  zone?: string,
  locale?: string,
) => string | Value;

/** A function that writes dates in one of the library's localized formats, such as "ll". */
export const format =
  (preset: string): Formatter =>
  (value, keep = true, zone, locale) => {
    if (!value) return value;
    const date = dayjs.isDayjs(value)
      ? value
      : parseDate(value, keep, undefined, keep ? zone || getTimezone() : undefined);
    return date.locale(locale || deviceLanguage()).format(preset);
  };

/** A function that writes dates by a pattern such as "yyyy-MM-dd". */
export const customFormat = (pattern: string) => format(libraryPattern(pattern));

export const defaultDateFormat = customFormat('yyyy-MM-dd');

export const parseAndFormatDate = (
  value: DateTimeInput,
  keep?: boolean,
  zone?: string,
  locale?: string,
) => parseDate(value, keep, undefined, zone, locale).format('YYYY-MM-DD');

const read = (
  value: DateTimeInput,
  keep: boolean,
  pattern?: string,
  zone?: string,
  locale?: string,
): DateTime => {
  if (pattern) return readPattern(String(value), pattern, (keep && zone) || 'local');
  if (typeof value === 'string' && value.includes('T')) {
    return parseISODate(value, keep, zone, locale);
  }
  return dayjs.isDayjs(value) ? value : dayjs(new Date(value));
};

/** Reads a text by a pattern such as "yyyy-MM-dd". */
export const readPattern = (text: string, pattern: string, zone: string) =>
  isOwn(zone)
    ? dayjs(text, libraryPattern(pattern))
    : readInZone(text, libraryPattern(pattern), zone);

const inZone = (date: DateTime, zone: string) => (isOwn(zone) ? date.local() : date.tz(zone));

/** Whether the zone is the phone's own, for which no conversion is needed. */
const isOwn = (zone: string) => zone === 'local' || zone === getBrowserTimezone();

/** Translates a pattern for the library, which needs capitals for years and days: "YYYY-MM-DD". */
function libraryPattern(pattern: string) {
  return pattern.replace(/y/g, 'Y').replace(/d/g, 'D');
}

export const deviceLanguage = () => {
  if (typeof window === 'undefined' || typeof navigator === 'undefined') return 'en-US';
  return coalesce(navigator.languages?.[0], navigator.language) ?? dayjs.locale();
};
