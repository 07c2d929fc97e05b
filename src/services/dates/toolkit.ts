import dayjs, { type Dayjs } from 'dayjs';
import 'dayjs/locale/pt-br';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import timezonePlugin from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';
import { getBrowserTimezone, getSettings } from './settings';
import { coalesce } from './values';
import { readInZone, zones } from './zones';

dayjs.extend(utc);
dayjs.extend(timezonePlugin);
dayjs.extend(zones);
dayjs.extend(customParseFormat);
dayjs.extend(localizedFormat);
dayjs.extend(relativeTime);
// The app is in Portuguese, whatever the phone's language.
dayjs.locale('pt-br');

/** A point in time with its time zone and language. */
export type DateTime = Dayjs;
export type DateTimeInput = DateTime | Date | string | number;
export type Unit = 'years' | 'months' | 'weeks' | 'days' | 'hours' | 'minutes' | 'seconds';
export type TruncationUnit = 'year' | 'month' | 'week' | 'day' | 'hour' | 'minute' | 'second';

/** No screen uses this yet. */
export const DATEFORMAT = 'dd MMM, yyyy';
/** No screen uses this yet. */
export const TIMEFORMAT = 'HH:mm';

/** The time zone of all dates: the one in the settings, or else the phone's. */
export const getTimezone = () => {
  const settings = getSettings();
  const stored = settings === 'default' ? undefined : settings.timezone;
  return coalesce(stored, getBrowserTimezone()) ?? 'local';
};

// Reading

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

/** No screen uses this yet. */
export const parseTimestampInSeconds = (seconds: number): DateTime => dayjs.unix(seconds);

/** No screen uses this yet. */
export const parseTime = (value: Date | string, keep = true, zone?: string): DateTime => {
  if (value instanceof Date) return dayjs(value);
  return readPattern(value, TIMEFORMAT, keep ? zone || getTimezone() : 'local');
};

/** No screen uses this yet. */
export const dateStringTimeString = (date: string, time: string, keep = true, zone?: string) =>
  parseDate(`${date} ${time}`, keep, 'yyyy-MM-dd HH:mm', zone);

/** No screen uses this yet. */
export const parseToTimezoneDate = (date: string, time = '00:00') =>
  mergeDateWithTime(date, time || '00:00').locale(deviceLanguage());

/** No screen uses this yet. */
export const mergeDateWithTime = (date: string, time: string) =>
  readPattern(`${date} ${time}`, 'yyyy-MM-dd HH:mm', getTimezone());

/** No screen uses this yet. */
export const parseTimeToZone = (text: string) =>
  readPattern(text, 'yyyy-MM-dd[T]HH:mm', getTimezone()).format(TIMEFORMAT);

/** No screen uses this yet. */
export const extractDateFromISO = (text: string): DateTime => dayjs.utc(text);

export const now = () => inZone(dayjs(), getTimezone());

/** No screen uses this yet. */
export const verifyDate = (value: DateTimeInput) => parseDate(value).isValid();

// Writing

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

/** No screen uses this yet. */
export const dateFormat = format('ll');
export const defaultDateFormat = customFormat('yyyy-MM-dd');
/** No screen uses this yet. */
export const monthFormat = format('MMM YY');
/** No screen uses this yet. */
export const timeFormat = format('HH:mm');

/** No screen uses this yet. */
export const isoFormat = <Value extends DateTimeInput | null | undefined | ''>(
  value: Value,
  keep = false,
) => (value ? isoText(parseDate(value, keep)) : value);

export const parseAndFormatDate = (
  value: DateTimeInput,
  keep?: boolean,
  zone?: string,
  locale?: string,
) => parseDate(value, keep, undefined, zone, locale).format('YYYY-MM-DD');

/** No screen uses this yet. */
export const parseAndFormatTime = (
  value: DateTimeInput,
  keep?: boolean,
  zone?: string,
  locale?: string,
) => isoText(parseDate(value, keep, undefined, zone, locale)).slice('yyyy-MM-ddT'.length);

/** No screen uses this yet. */
export const toRelative = (value: DateTimeInput) =>
  (dayjs.isDayjs(value) ? value : parseDate(value)).locale(deviceLanguage()).fromNow();

// Calculating

/**
 * No screen uses this yet. The time from the second date to the first, in the given units. Only the
 * last unit has a fraction.
 */
export const diff = (first: DateTimeInput, second: DateTimeInput, unit: Unit | readonly Unit[]) => {
  const until = parseDate(first);
  let from = parseDate(second);
  const units = [unit].flat();
  return Object.fromEntries(
    units.map((name, index) => {
      const amount = until.diff(from, name, index === units.length - 1);
      from = from.add(amount, name);
      return [name, amount];
    }),
  );
};

/** No screen uses this yet. */
export const diffNow = (value: DateTimeInput, unit: Unit | readonly Unit[]) =>
  diff(value, now(), unit);

/** No screen uses this yet. */
export const addTime = (value: DateTimeInput, unit: Unit, amount: number) =>
  parseDate(value).add(amount, unit);

/**
 * No screen uses this yet. The end of the current step of time, such as the next full quarter of an
 * hour.
 */
export const timeInterval = (
  value: DateTimeInput,
  step: number,
  unit: 'hour' | 'minute' | 'second' = 'minute',
) => {
  const next = addTime(value, `${unit}s`, step);
  const field = next.get(unit);
  return next.subtract(field % step, unit).startOf(unit);
};

/** No screen uses this yet. */
export const truncDate = (value: DateTimeInput, unit: TruncationUnit, zone?: string) =>
  (zone ? parseDate(value, true, undefined, zone) : parseDate(value)).startOf(unit);

/** No screen uses this yet. */
export const trimDate = (value: DateTimeInput, zone?: string) => truncDate(value, 'day', zone);

/** No screen uses this yet. */
export const truncTimezone = (value: DateTimeInput) => {
  const text = dayjs.isDayjs(value) ? isoFormat(value) : value;
  return parseDate(text, typeof text === 'string' && !text.includes('000Z'));
};

// Helpers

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

const readPattern = (text: string, pattern: string, zone: string) =>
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

const isoText = (date: DateTime) =>
  date.isUTC() ? date.toISOString() : date.format('YYYY-MM-DDTHH:mm:ss.SSSZ');

const deviceLanguage = () => {
  if (typeof window === 'undefined' || typeof navigator === 'undefined') return 'en-US';
  return coalesce(navigator.languages?.[0], navigator.language) ?? dayjs.locale();
};
