import dayjs, { type Dayjs, type PluginFunc } from 'dayjs';

const MINUTE = 60_000;

/**
 * How many minutes the zone is ahead of UTC at that time. It reads the date as a text, because
 * `formatToParts`, which the library uses, gives wrong parts on iPhones.
 */
function offsetAt(time: number, timeZone: string): number {
  const clock = new Date(time).toLocaleString('sv-SE', { timeZone });
  return Math.round((Date.parse(`${clock.replace(' ', 'T')}Z`) - time) / MINUTE);
}

/** Reads a text as a time in the given zone. */
export function readInZone(text: string, pattern: string, timeZone: string): Dayjs {
  const clock = dayjs.utc(text, pattern).valueOf();
  const nearby = clock - offsetAt(clock, timeZone) * MINUTE;
  return dayjs(clock - offsetAt(nearby, timeZone) * MINUTE).tz(timeZone);
}

/** Replaces the library's own conversion to another time zone. */
export const zones: PluginFunc = (_options, DateTime) => {
  DateTime.prototype.tz = function (timeZone = 'UTC', keepClock = false) {
    if (!this.isValid()) return this;
    if (keepClock) {
      const clock = this.format(CLOCK);
      return readInZone(clock, CLOCK, timeZone).locale(this.locale());
    }
    const there = this.utcOffset(offsetAt(this.valueOf(), timeZone));
    // The library needs this field to find the start of a day in the zone.
    Reflect.set(Reflect.get(there, '$x'), '$timezone', timeZone);
    return there;
  };
};

const CLOCK = 'YYYY-MM-DD HH:mm:ss.SSS';
