import { readDate } from '@/services/dates';

/** A calendar month of the phone's time zone, so many before the current one. */
export function monthBefore(offset: number, now = new Date()) {
  const startOf = (before: number) => new Date(now.getFullYear(), now.getMonth() - before, 1);
  const start = startOf(offset);
  const date = readDate(start.toISOString());
  return {
    /** Its first and its last millisecond. */
    starts: start.toISOString(),
    ends: new Date(startOf(offset - 1).getTime() - 1).toISOString(),
    name: date?.format('MMMM').toUpperCase() ?? '',
    year: String(start.getFullYear()),
  };
}
