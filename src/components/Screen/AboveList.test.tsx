/*
 * Checks from which letter size `AboveList` scrolls on short and tall screens.
 */
import { render, screen } from '@testing-library/react-native';
import { Dimensions, ScrollView } from 'react-native';
import { AboveList } from '.';

// 568 / 1.1 is about 516, below the limit of 520, so any enlargement scrolls. 844 / 1.24 is about
// 681, so the letters must exceed 1.25.
test.each([
  [568, 1, false],
  [568, 1.1, true],
  [844, 1.24, false],
  [844, 1.3, true],
])('on a screen of %i points with letters at %d it scrolls: %s', (height, fontScale, scrolls) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 320, height, scale: 2, fontScale });
  render(<AboveList />);
  expect(screen.UNSAFE_queryAllByType(ScrollView).length > 0).toBe(scrolls);
});
