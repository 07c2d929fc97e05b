import { waitFor } from '@testing-library/react-native';
import { sessionRecorder } from '@/platform/session-recorder';
import type { Entry } from '@/services/navigation';
import { renderSignedIn } from '../../../test/renderSignedIn';

test.each<Entry>([
  { name: 'prescription', params: { screen: 'prescription/index' } },
  { name: 'refund', params: { screen: 'refund/my-refunds' } },
  { name: 'incentive', params: { screen: 'incentive/prescription' } },
  { name: 'incentive', params: { screen: 'incentive/showDocument', params: { uri: '' } } },
])('no recording shows what people hand in: $name, $params.screen', async (place) => {
  const pause = jest.spyOn(sessionRecorder, 'pause').mockClear();
  await renderSignedIn('529.982.247-25', place);
  await waitFor(() => expect(pause).toHaveBeenCalled());
});
