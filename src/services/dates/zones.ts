import dayjs, { type Dayjs, type PluginFunc } from 'dayjs';

const MINUTE = 60_000;

/**
 * How many minutes the zone's clocks are ahead of UTC at that time. They are read back as a text: the
 * parts of a date, by which the library goes, are told wrongly by the script engine of iPhones.
 */
function offsetAt(time: number, timeZone: string): number {
  const clock = new Date(time).toLocaleString('sv-SE', { timeZone });
  return Math.round((Date.parse(`${clock.replace(' ', 'T')}Z`) - time) / MINUTE);
}

/** Reads a text as what the clocks of the zone show. */
export function readInZone(text: string, pattern: string, timeZone: string): Dayjs {
  const clock = dayjs.utc(text, pattern).valueOf();
  const nearby = clock - offsetAt(clock, timeZone) * MINUTE;
  return dayjs(clock - offsetAt(nearby, timeZone) * MINUTE).tz(timeZone);
}

/** Moves a time to another zone, in place of the library's own way. */
export const zones: PluginFunc = (_options, DateTime) => {
  DateTime.prototype.tz = function (timeZone = 'UTC', keepClock = false) {
    if (!this.isValid()) return this;
    if (keepClock) {
      const clock = this.format(CLOCK);
      return readInZone(clock, CLOCK, timeZone).locale(this.locale());
    }
    const there = this.utcOffset(offsetAt(this.valueOf(), timeZone));
    // By this the library finds where a day of the zone begins.
    Reflect.set(Reflect.get(there, '$x'), '$timezone', timeZone);
    return there;
  };
};

const CLOCK = 'YYYY-MM-DD HH:mm:ss.SSS';
