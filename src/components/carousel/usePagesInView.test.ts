/*
 * Checks which pages of a strip `pagesInView` reports for a given scroll offset and screen width.
 */
import { pagesInView } from './usePagesInView';

/**
 * Page 1 starts at 24 + 328 = 352 and ends at 672, which is the screen's right edge at offset 282:
 * 282 + 390.
 */
const banners = { count: 3, width: 320, step: 328, inset: 24 };

test.each([
  ['at first the first one', banners, 0, 390, [0]],
  ['between two none', banners, 160, 390, []],
  ['the next one as soon as all of it is there', banners, 282, 390, [1]],
  ['several on a wide screen', banners, 0, 800, [0, 1]],
  [
    'pages as wide as the screen, where that is no whole number',
    { count: 4, width: 411.43, step: 411.43 },
    1234,
    411.43,
    [3],
  ],
])('%s', (_case, strip, offset, frame, pages) => {
  expect(pagesInView(strip, offset, frame)).toEqual(pages);
});
