import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { renderSignedIn } from '../../../test/renderSignedIn';

const ana = '529.982.247-25';

const openTab = (
  tab: 'home/main' | 'profile/main',
  before?: NonNullable<Parameters<typeof renderSignedIn>[2]>['before'],
) => renderSignedIn(ana, { name: 'home', params: { screen: tab } }, { before });

const pullDown = () => act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());

test('a failed statement says so, above what is known of the card', async () => {
  const failure = { operation: 'Statement_beneficiaryByCard', status: 500, times: 20 };
  const { sandbox, world } = await openTab('home/main', (services) =>
    services.control('answer', failure),
  );
  expect(await screen.findByText('Algo deu errado')).toBeTruthy();
  expect(screen.queryByText('Saldo Farmácia')).toBeNull();
  expect(screen.queryByLabelText('Carregando')).toBeNull();

  world.answers.length = 0;
  await pullDown();
  expect(await screen.findByText('Saldo Farmácia')).toBeTruthy();
  expect(screen.queryByText('Algo deu errado')).toBeNull();
  await sandbox.control('answer', failure);
  // Else the stored answer would stand in.
  const keys = Array.from({ length: localStorage.length }, (_, at) => localStorage.key(at) ?? '');
  for (const key of keys) if (key.startsWith('cache-')) localStorage.removeItem(key);
  await pullDown();
  expect(await screen.findByText('Algo deu errado')).toBeTruthy();
  expect(screen.getByText('Saldo Farmácia')).toBeTruthy();
});

test('whoever has the screen read aloud gets the cards as a list, and fewer shortcuts', async () => {
  const { place } = await openTab('home/main', async (services) => {
    await services.control('config', { shortcuts: { active: true } });
    await services.control('device', { screenReader: true });
  });
  expect(await screen.findByText('Reembolso')).toBeTruthy();
  for (const hidden of ['Token', 'Anexar Receita', 'Fale Conosco'])
    expect(screen.queryByText(hidden)).toBeNull();
  fireEvent.press(screen.getByLabelText('Acesse seu cartão tavelmira'));
  await waitFor(() => expect(place().name).toBe('cards/notifications-presentation'));
});

test('the lock of the card appears once its status can be had', async () => {
  const { sandbox } = await openTab('profile/main', (services) =>
    services.control('answer', { operation: 'retrieveCard', status: 500 }),
  );
  expect(await screen.findByText('Ativar cartão')).toBeTruthy();
  await waitFor(async () => expect(await sandbox.requests('retrieveCard')).toHaveLength(1));
  expect(screen.queryByLabelText('Bloquear Cartão')).toBeNull();
  fireEvent.press(screen.getByText('buscar'));
  fireEvent.press(screen.getByText('mais'));
  expect(await screen.findByLabelText('Bloquear Cartão')).toBeTruthy();
});
