/*
 * Checks the date service against fixed moments, mostly 12:05 UTC on 7 March 2024, which is 09:05
 * in São Paulo and 21:05 in Tokyo. Display and expiry functions are compared with texts and dates,
 * date-time functions mainly through their ISO text. The tests share the device's cached zone, the
 * clock and `localStorage`, so a test that changes the clock or the storage puts it back before it
 * ends.
 */
import {
  addTime,
  coalesce,
  customFormat,
  dateStringTimeString,
  diff,
  formatDate,
  formatDay,
  getDateWithAddDays,
  isoFormat,
  mergeDateWithTime,
  now,
  parseDate,
  parseTime,
  parseTimeStampInDate,
  parseTimeToZone,
  setSettings,
  timeInterval,
  trimDate,
  truncTimezone,
  verifyDate,
} from '.';

// The tests run in São Paulo, three hours behind UTC.

// iPhones give wrong parts of dates.
beforeAll(() => {
  // Throwing makes a test fail as soon as a conversion goes through the library's own code, even
  // where this machine would have given the right parts.
  jest.spyOn(Intl.DateTimeFormat.prototype, 'formatToParts').mockImplementation(() => {
    throw new Error('The parts of a date were asked for');
  });
});

// The first moment is already 8 March in UTC but still 22:30 on 7 March here. `toBe` keeps null,
// for a value that can't be read, apart from undefined, for an unknown key.
it.each([
  ['2024-03-08T01:30:00Z', 'pt-br', '07/03/2024'],
  [new Date('2024-03-07T12:05:00Z'), 'DD/MM HH:MM', '07/03 às 09:05'],
  [Date.UTC(2024, 11, 31, 12), undefined, '31/12/2024'],
  ['2024-03-07', 'pt-br', '07/03/2024'],
  ['2024-03-07T12:05:00Z', 'yyyy', undefined],
  ['amanhã', 'pt-br', null],
  ['', 'pt-br', null],
  [0, 'yyyy', null],
])('%p by %p reads %p', (value, key, expected) => {
  expect(formatDate(value, key)).toBe(expected);
});

// Read as a moment, the second text would be 21:00 on 9 May here; only its first ten characters
// count.
it('shows a birth date as its text names it, whatever the time behind it', () => {
  expect(['1990-05-10', '1990-05-10T00:00:00.000Z', '', null].map(formatDay)).toEqual([
    '10/05/1990',
    '10/05/1990',
    null,
    null,
  ]);
});

it('reckons expiry times', () => {
  // 2024 is a leap year, so five days from 26 February pass the 29th and end on 2 March.
  jest.useFakeTimers({ now: new Date('2024-02-26T23:59:59-03:00') });
  expect(getDateWithAddDays(5)).toEqual(new Date('2024-03-02T23:59:59-03:00'));
  jest.useRealTimers();
  expect(parseTimeStampInDate('1709813100')).toEqual(new Date('2024-03-07T12:05:00Z'));
  expect(['', 0, null, '0'].map(parseTimeStampInDate)).toEqual([null, null, null, null]);
});

it('asks the phone for its time zone once a second at most', () => {
  const ask = jest.spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions');
  // Starting five seconds ahead makes any zone kept by earlier tests too old, so the first call
  // has to ask. The faked clock then stands still for the whole loop.
  jest.useFakeTimers({ now: Date.now() + 5000 });
  for (let payment = 0; payment < 100; payment++) now();
  expect(ask).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(1000);
  now();
  expect(ask).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

describe('date-times', () => {
  const noon = '2024-03-07T12:05:00.000Z';

  it('are in UTC unless their zone is kept', () => {
    expect(isoFormat(noon)).toBe(noon);
    expect(isoFormat(noon, true)).toBe('2024-03-07T09:05:00.000-03:00');
    expect(parseDate(noon, true, undefined, 'Asia/Tokyo').format('HH:mm')).toBe('21:05');
    expect(isoFormat('')).toBe('');
  });

  // This table is filled while Jest collects the tests, before any test has stored a zone. A time
  // already on a quarter, 10:15, moves on to 10:30.
  it.each([
    [mergeDateWithTime('2024-03-07', '09:05'), noon],
    [dateStringTimeString('2024-03-07', '21:05', true, 'Asia/Tokyo'), noon],
    [parseDate('07/03/2024', false, 'dd/MM/yyyy'), '2024-03-07T03:00:00.000Z'],
    [addTime(noon, 'days', -7), '2024-02-29T12:05:00.000Z'],
    [addTime(noon, 'hours', 0), noon],
    [timeInterval('2024-03-07T10:07:30Z', 15), '2024-03-07T10:15:00.000Z'],
    [timeInterval('2024-03-07T10:15:00Z', 15), '2024-03-07T10:30:00.000Z'],
    [timeInterval('2024-03-07T10:50:00Z', 15), '2024-03-07T11:00:00.000Z'],
    [trimDate('2024-03-08T01:00:00Z', 'America/Sao_Paulo'), '2024-03-07T03:00:00.000Z'],
    [trimDate('2024-03-08T01:00:00Z'), '2024-03-08T00:00:00.000Z'],
    [truncTimezone(parseDate(noon, true)), noon],
  ])('%s is %s', (value, expected) => {
    expect(value.toISOString()).toBe(expected);
  });

  it('follow the stored zone before that of the device', () => {
    setSettings('tenant', 'Asia/Tokyo');
    expect(mergeDateWithTime('2024-03-07', '21:05').toISOString()).toBe(noon);
    expect(isoFormat(noon, true)).toBe('2024-03-07T21:05:00.000+09:00');
    expect(parseTimeToZone('2024-03-07T09:05')).toBe('09:05');
    // Without this, the next test would still read its times in Tokyo's zone.
    localStorage.clear();
  });

  it('are written by patterns, and told apart', () => {
    expect(customFormat('dd/MM/yyyy HH:mm')(noon)).toBe('07/03/2024 09:05');
    expect(parseTimeToZone('2024-03-07T09:05')).toBe('09:05');
    expect(parseTime('09:05').format('HH:mm')).toBe('09:05');
    expect(diff('2024-03-09T18:00:00Z', '2024-03-07T12:00:00Z', ['days', 'hours'])).toEqual({
      days: 2,
      hours: 6,
    });
    expect(verifyDate('nunca')).toBe(false);
    expect(now().utcOffset()).toBe(-180);
    expect(coalesce<unknown>(0, '', 'a', 'b')).toBe('a');
  });
});
