/*
 * Reads, shifts, rounds, compares and writes date-times on top of `parseDate` and `readPattern`.
 * Texts typed by pattern are read in a zone, by default the one from `getTimezone`; other values
 * go through `parseDate`, which stays in UTC unless `keep` is true. Day.js objects are never
 * changed in place, so each step returns a new one. The two plugins are registered at load,
 * because the pattern "ll" and `fromNow` need them.
 */
import dayjs from 'dayjs';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import {
  type DateTime,
  type DateTimeInput,
  deviceLanguage,
  format,
  getTimezone,
  now,
  parseDate,
  readPattern,
} from './dateTime';

// No screen uses anything in this file yet.

dayjs.extend(localizedFormat);
dayjs.extend(relativeTime);

export type Unit = 'years' | 'months' | 'weeks' | 'days' | 'hours' | 'minutes' | 'seconds';
export type TruncationUnit = 'year' | 'month' | 'week' | 'day' | 'hour' | 'minute' | 'second';

export const DATEFORMAT = 'dd MMM, yyyy';
export const TIMEFORMAT = 'HH:mm';

export const parseTimestampInSeconds = (seconds: number): DateTime => dayjs.unix(seconds);

/**
 * A `Date` is already a fixed moment, so `keep` and `zone` matter only for a text such as "09:05".
 */
export const parseTime = (value: Date | string, keep = true, zone?: string): DateTime => {
  if (value instanceof Date) return dayjs(value);
  return readPattern(value, TIMEFORMAT, keep ? zone || getTimezone() : 'local');
};

export const dateStringTimeString = (date: string, time: string, keep = true, zone?: string) =>
  parseDate(`${date} ${time}`, keep, 'yyyy-MM-dd HH:mm', zone);

/**
 * The default covers only a missing time; `||` also covers an empty one. The locale changes the
 * language of later texts, not the moment.
 */
export const parseToTimezoneDate = (date: string, time = '00:00') =>
  mergeDateWithTime(date, time || '00:00').locale(deviceLanguage());

export const mergeDateWithTime = (date: string, time: string) =>
  readPattern(`${date} ${time}`, 'yyyy-MM-dd HH:mm', getTimezone());

/**
 * The text is read and written in the same zone, so "2024-03-07T09:05" gives "09:05" in any zone.
 */
export const parseTimeToZone = (text: string) =>
  readPattern(text, 'yyyy-MM-dd[T]HH:mm', getTimezone()).format(TIMEFORMAT);

export const extractDateFromISO = (text: string): DateTime => dayjs.utc(text);

export const verifyDate = (value: DateTimeInput) => parseDate(value).isValid();

export const dateFormat = format('ll');
export const monthFormat = format('MMM YY');
export const timeFormat = format('HH:mm');

export const isoFormat = <Value extends DateTimeInput | null | undefined | ''>(
  value: Value,
  keep = false,
) => (value ? isoText(parseDate(value, keep)) : value);

/**
 * Cuts the eleven characters of the date and the "T", so that "2024-03-07T09:05:00.000-03:00"
 * leaves "09:05:00.000-03:00".
 */
export const parseAndFormatTime = (
  value: DateTimeInput,
  keep?: boolean,
  zone?: string,
  locale?: string,
) => isoText(parseDate(value, keep, undefined, zone, locale)).slice('yyyy-MM-ddT'.length);

export const toRelative = (value: DateTimeInput) =>
  (dayjs.isDayjs(value) ? value : parseDate(value)).locale(deviceLanguage()).fromNow();

/** The time from the second date to the first, in the given units. Only the last one has a fraction. */
export const diff = (first: DateTimeInput, second: DateTimeInput, unit: Unit | readonly Unit[]) => {
  const until = parseDate(first);
  let from = parseDate(second);
  const units = [unit].flat();
  return Object.fromEntries(
    units.map((name, index) => {
      const amount = until.diff(from, name, index === units.length - 1);
      // Moves the start past what has been counted, so the next unit gets only the rest: from 7
      // March 12:00 to 9 March 18:00, two days leave 6 hours. The units must therefore come from
      // largest to smallest.
      from = from.add(amount, name);
      return [name, amount];
    }),
  );
};

export const diffNow = (value: DateTimeInput, unit: Unit | readonly Unit[]) =>
  diff(value, now(), unit);

export const addTime = (value: DateTimeInput, unit: Unit, amount: number) =>
  parseDate(value).add(amount, unit);

/** The end of the current step of time, such as the next full quarter of an hour. */
export const timeInterval = (
  value: DateTimeInput,
  step: number,
  unit: 'hour' | 'minute' | 'second' = 'minute',
) => {
  // Goes a full step ahead, then back to the last mark: 10:07:30 plus 15 minutes is 10:22:30, 22 %
  // 15 is 7, and 10:15:30 is cut to 10:15:00. Adding first carries the hour, as from 10:50 to
  // 11:00.
  const next = addTime(value, `${unit}s`, step);
  const field = next.get(unit);
  return next.subtract(field % step, unit).startOf(unit);
};

/**
 * The zone decides which day it is: 01:00 UTC on 8 March is cut to 8 March in UTC, but to 7 March
 * in São Paulo.
 */
export const truncDate = (value: DateTimeInput, unit: TruncationUnit, zone?: string) =>
  (zone ? parseDate(value, true, undefined, zone) : parseDate(value)).startOf(unit);

export const trimDate = (value: DateTimeInput, zone?: string) => truncDate(value, 'day', zone);

export const truncTimezone = (value: DateTimeInput) => {
  const text = dayjs.isDayjs(value) ? isoFormat(value) : value;
  return parseDate(text, typeof text === 'string' && !text.includes('000Z'));
};

const isoText = (date: DateTime) =>
  date.isUTC() ? date.toISOString() : date.format('YYYY-MM-DDTHH:mm:ss.SSSZ');
