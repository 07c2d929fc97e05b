/*
 * Checks the edges of the seven-day filter and that one incentive can pass both incentive filters.
 */
import { ageFilters, incentiveFilters } from './statementFilters';

const [week] = ageFilters;

// Stops the clock at noon on 8 January, which puts the cut at noon on 1 January: that minute
// passes, 11:59 does not.
beforeEach(() => jest.useFakeTimers({ now: Date.parse('2027-01-08T12:00:00-03:00') }));
afterEach(() => jest.useRealTimers());

test.each([
  ['2027-01-01T12:00:00-03:00', true],
  ['2027-01-01T11:59:00-03:00', false],
  ['2027-01-09T12:00:00-03:00', true],
  ['unreadable', false],
  [undefined, false],
])('an entry of %s is one of the last seven days: %s', (transactionDate, passes) => {
  expect(week?.passes({ transactionDate })).toBe(passes);
});

test('an incentive with both dates is a movement and a request', () => {
  const both = { transactionDate: '2027-01-01', incentiveDate: '2026-12-28' };
  expect(incentiveFilters.map((filter) => filter.passes(both))).toEqual([true, true]);
});
