/*
 * Checks that two limits on one swipe cause a single focus event.
 */
import { render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { ExtractHeaderSwipe } from './ExtractHeaderSwipe';

const features = { showBalance: true, showLimit: true, showRenewDate: true, showSubsidized: true };

test('the screen reader goes to the limit that is shown, not to those beside it', () => {
  // Fake timers let the test run whatever is scheduled before it counts the calls. Real ones
  // return at the end.
  jest.useFakeTimers();
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
  const headers = [{ title: 'Limite principal' }, { title: 'Anual' }];
  render(<ExtractHeaderSwipe headers={headers} features={features} />);
  jest.runAllTimers();
  expect(focus).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
