import { readDate } from '@/services/dates';

/** The month that is `offset` months before the current one, in the phone's time zone. */
export function monthBefore(offset: number, now = new Date()) {
  const startOf = (before: number) => new Date(now.getFullYear(), now.getMonth() - before, 1);
  const start = startOf(offset);
  const date = readDate(start.toISOString());
  return {
    /** The first and the last millisecond of the month. */
    starts: start.toISOString(),
    ends: new Date(startOf(offset - 1).getTime() - 1).toISOString(),
    name: date?.format('MMMM').toUpperCase() ?? '',
    year: String(start.getFullYear()),
  };
}
