type Part = Intl.DateTimeFormatPart;

const letters: [type: Part['type'], letter: string][] = [
  ['year', 'y'],
  ['month', 'M'],
  ['day', 'd'],
  ['hour', 'H'],
  ['minute', 'm'],
  ['second', 's'],
  ['timeZoneName', 'z'],
  ['weekday', 'E'],
  ['era', 'G'],
  ['dayPeriod', 'a'],
];

const letterOf = (type: Part['type']) => letters.find(([known]) => known === type)?.[1] ?? '';
const typeOf = (letter?: string) => letters.find(([, known]) => known === letter)?.[0] ?? 'literal';

/**
 * Copies an error that Hermes has on iPhones. There `formatToParts` moves one character forward in the
 * date's pattern for each group of letters or digits. So all parts after "GMT-3" get a wrong type.
 */
export function partsAsOnIphones(parts: Part[]): Part[] {
  const pattern = parts.map(({ type, value }) =>
    type === 'literal' ? value : letterOf(type).repeat(type === 'timeZoneName' ? 1 : value.length),
  );
  const signs = [...pattern.join('')];
  const withoutRepeats = signs.filter((sign, at) => sign !== signs[at - 1]);
  // After the end of the shortened pattern, Hermes reads the rest of the longer pattern.
  const format = [...withoutRepeats, ...signs.slice(withoutRepeats.length)];
  const text = parts.map(({ value }) => value).join('');
  const pieces = text.match(/[\p{L}\p{M}\p{N}]+|[^\p{L}\p{M}\p{N}]/gu) ?? [];
  return pieces.map((value, at) => ({
    type: /[\p{L}\p{M}\p{N}]/u.test(value) ? typeOf(format[at]) : 'literal',
    value,
  }));
}
