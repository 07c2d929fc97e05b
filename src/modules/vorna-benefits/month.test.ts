/*
 * Checks month limits on the last day of a long month, over a change of year and 25 months back.
 */
import { monthBefore } from './month';

/**
 * A text without a zone is read as local time, so the cases hold in any time zone.
 */
const local = (text: string) => new Date(text).toISOString();

test.each([
  ['2027-03-31T23:30:00', 0, '2027-03-01T00:00:00.000', '2027-03-31T23:59:59.999', 'MARÇO'],
  ['2027-03-31T23:30:00', 1, '2027-02-01T00:00:00.000', '2027-02-28T23:59:59.999', 'FEVEREIRO'],
  ['2027-01-01T00:10:00', 1, '2026-12-01T00:00:00.000', '2026-12-31T23:59:59.999', 'DEZEMBRO'],
  ['2027-01-15T12:00:00', 25, '2024-12-01T00:00:00.000', '2024-12-31T23:59:59.999', 'DEZEMBRO'],
])('on %s, %i months before: from %s to %s, %s', (now, offset, starts, ends, name) => {
  expect(monthBefore(offset, new Date(now))).toEqual({
    starts: local(starts),
    ends: local(ends),
    name,
    year: starts.slice(0, 4),
  });
});
