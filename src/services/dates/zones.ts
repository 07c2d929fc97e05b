import type { PluginFunc } from 'dayjs';

/**
 * Moves a time to another zone. The library's own way reads back a date written in English, which
 * the script engine of phones can't; it reads this one.
 */
export const zones: PluginFunc = (_options, DateTime, dayjs) => {
  DateTime.prototype.tz = function (timeZone, keepClock) {
    if (!this.isValid()) return this;
    const clock = keepClock
      ? this.format('YYYY-MM-DD HH:mm:ss')
      : this.toDate().toLocaleString('sv-SE', { timeZone });
    return dayjs.tz(clock, timeZone).millisecond(this.millisecond()).locale(this.locale());
  };
};
