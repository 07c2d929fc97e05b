/*
 * Checks with a table of pairs when `isSamePage` takes two spellings for one page.
 */
import { isSamePage } from './address';

const page = 'https://example.com/programa?id=1';

// Scheme and host ignore case and lose their default port, so `Example.com:443` under https equals
// `example.com`. The path keeps its case, so `/Programa` is another page than `/programa`.
test.each([
  [page, page, true],
  ['https://example.com/', 'https://example.com', true],
  ['https://example.com/?a', 'https://example.com?a', true],
  ['HTTPS://Example.com:443/programa?id=1', page, true],
  ['https://example.com/Programa?id=1', page, false],
  ['https://example.com/programa', page, false],
  ['http://example.com/programa?id=1', page, false],
  ['https://example.com.evil.test/programa?id=1', page, false],
  ['https://example.com@evil.test/', 'https://example.com/', false],
  ['intent://example.com/programa?id=1', page, false],
])('a page that stays in place loads %s for %s: %s', (address, shown, expected) =>
  expect(isSamePage(address, shown)).toBe(expected),
);
