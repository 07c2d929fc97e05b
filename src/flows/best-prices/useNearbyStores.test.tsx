import { act, waitFor } from '@testing-library/react-native';
import { permissions } from '@/platform/permissions';
import { leaveSession } from '@/services/leave-session';
import { wait } from '@/services/timing';
import { renderSignedIn } from '../../../test/renderSignedIn';

test('no stores are looked for around whoever has signed out', async () => {
  await permissions.request(['location']);
  const { sandbox } = await renderSignedIn('529.982.247-25', {
    name: 'home-vorna-benefits',
    params: { screen: 'home-vorna-benefits/main' },
  });
  const expectAsked = async (times: number) =>
    expect(await sandbox.requests('Establishment_establishments')).toHaveLength(times);
  await waitFor(() => expectAsked(1));

  await act(() => leaveSession());
  await act(() => wait(300));
  await expectAsked(1);
});
