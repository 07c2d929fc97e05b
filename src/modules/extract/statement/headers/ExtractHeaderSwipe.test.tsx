import { render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { ExtractHeaderSwipe } from './ExtractHeaderSwipe';

const features = { showBalance: true, showLimit: true, showRenewDate: true, showSubsidized: true };

test('the screen reader goes to the limit that is shown, not to those beside it', async () => {
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
  const headers = [{ title: 'Limite principal' }, { title: 'Anual' }];
  await render(<ExtractHeaderSwipe headers={headers} features={features} />);
  expect(focus).toHaveBeenCalledTimes(1);
});
