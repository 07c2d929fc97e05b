/*
 * Checks which addresses may be loaded and which count as PDFs. The two answers are independent:
 * `data:text/html,a.pdf` is refused, yet counts as a PDF, because `isPdf` looks only at the ending
 * before a `?`.
 */
import { addressOf, isPdf } from './address';

test.each([
  ['/documents/Pictures/a.jpeg', 'file:///documents/Pictures/a.jpeg', false],
  ['/documents/Pictures/a.PDF', 'file:///documents/Pictures/a.PDF', true],
  ['FILE:///documents/a.png', 'FILE:///documents/a.png', false],
  ['content://downloads/17', 'content://downloads/17', false],
  ['https://files.example/a.pdf?key=1', 'https://files.example/a.pdf?key=1', true],
  ['https://files.example/a.jpeg?name=a.pdf', 'https://files.example/a.jpeg?name=a.pdf', false],
  ['javascript:alert(1)', undefined, false],
  ['data:text/html,a.pdf', undefined, true],
  ['', undefined, false],
  [null, undefined, false],
])('%p is loaded from %p', (uri, address, pdf) => {
  expect(addressOf(uri)).toBe(address);
  expect(isPdf(uri ?? '')).toBe(pdf);
});

// The flag changes only addresses without a scheme, so `javascript:` is still refused.
test('an address of the web without a scheme is taken as it is', () => {
  expect(addressOf('//files.example/a.jpeg', true)).toBe('//files.example/a.jpeg');
  expect(addressOf('javascript:alert(1)', true)).toBeUndefined();
});
