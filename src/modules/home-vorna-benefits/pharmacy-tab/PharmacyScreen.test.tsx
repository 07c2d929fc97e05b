import { act, screen, waitFor } from '@testing-library/react-native';
import { leaveSession } from '@/services/leave-session';
import { wait } from '@/services/timing';
import { renderSignedIn } from '../../../../test/renderSignedIn';

const shop = { name: 'home-vorna-benefits', params: { screen: 'pharmacy' } } as const;

test.each([
  ['stays', 1],
  ['has signed out', 0],
])('a refusal is told to who %s', async (whereabouts, count) => {
  const { sandbox } = await renderSignedIn('529.982.247-25', shop, {
    before: (services) =>
      services.control('answer', { path: '/dorvi/register', status: 500, delay: 500 }),
  });
  await waitFor(async () => expect(await sandbox.requests('/dorvi/register')).toHaveLength(1));
  if (whereabouts !== 'stays') await act(() => leaveSession());
  await act(() => wait(1000));
  expect(screen.queryAllByText('Tentar novamente')).toHaveLength(count);
  expect(screen.queryAllByText('Erro ao inicializar a Farmácia')).toHaveLength(2 * count);
});
