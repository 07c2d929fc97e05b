/*
 * Renders the signed-in app on a tab of the old home and checks it through what the user sees,
 * presses and reaches. The sandbox plays the services: a test can make an operation fail, drop its
 * answer or change the cards, and can count the requests. Failures that must meet the first load
 * are set up in the "before" callback, later ones through the sandbox that rendering returns.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { simulatedDevice } from '@/platform/simulated-device';
import { getClient } from '@/services/graphql';
import { getItem, setItem } from '@/services/storage';
import { changeCardStatus } from '@/services/wallet';
import { renderSignedIn } from '../../../test/renderSignedIn';

const ana = '529.982.247-25';

// The simulated device outlives a single test, so a screen reader that one test turns on would
// still be on in the next.
afterEach(() => simulatedDevice.change({ screenReader: false }));

/**
 * Without "before" the tab opens with the sandbox's usual answers.
 */
const openTab = (
  tab: 'home/main' | 'profile/main',
  before?: NonNullable<Parameters<typeof renderSignedIn>[2]>['before'],
) => renderSignedIn(ana, { name: 'home', params: { screen: tab } }, { before });

/**
 * Calls the handler of the refresh control directly, because no gesture is simulated. Waiting for
 * act lets the updates settle.
 */
const pullDown = () => act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());

test('a failed statement says so, above what is known of the card', async () => {
  // With 20 failing answers, repeated requests fail as well.
  const failure = { operation: 'Statement_beneficiaryByCard', status: 500, times: 20 };
  const { sandbox, world } = await openTab('home/main', (services) =>
    services.control('answer', failure),
  );
  expect(await screen.findByText('Algo deu errado')).toBeTruthy();
  expect(screen.queryByText('Saldo Farmácia')).toBeNull();
  expect(screen.queryByLabelText('Carregando')).toBeNull();

  // Takes back the failures that are left over, so that the next refresh succeeds.
  world.answers.length = 0;
  await pullDown();
  expect(await screen.findByText('Saldo Farmácia')).toBeTruthy();
  expect(screen.queryByText('Algo deu errado')).toBeNull();
  await sandbox.control('answer', failure);
  // Otherwise the app would use the stored answer.
  const keys = Array.from({ length: localStorage.length }, (_, at) => localStorage.key(at) ?? '');
  // The keys were collected beforehand, because removing an entry while counting through the
  // storage would shift the others and skip some.
  for (const key of keys) if (key.startsWith('cache-')) localStorage.removeItem(key);
  await pullDown();
  expect(await screen.findByText('Algo deu errado')).toBeTruthy();
  // This time a balance is known from the successful refresh, and it has to stay beside the
  // message.
  expect(screen.getByText('Saldo Farmácia')).toBeTruthy();
});

test('whoever has the screen read aloud gets the cards as a list, and fewer shortcuts', async () => {
  const { place } = await openTab('home/main', async (services) => {
    await services.control('config', { shortcuts: { active: true } });
    await services.control('device', { screenReader: true });
  });
  expect(await screen.findByText('Reembolso')).toBeTruthy();
  // The shortcuts are switched on in the configuration, and "Reembolso" has already appeared, so
  // these three are missing because of the screen reader.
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
  // One request means that the failure was not retried on its own. Only the return to the tab asks
  // again.
  expect(await sandbox.requests('retrieveCard')).toHaveLength(1);
  expect(screen.queryByLabelText('Bloquear Cartão')).toBeNull();
  // Leaves for another tab and comes back, which makes the tab ask for the status again.
  const returnToTab = () => {
    fireEvent.press(screen.getByText('buscar'));
    fireEvent.press(screen.getByText('mais'));
  };
  returnToTab();
  expect(await screen.findByLabelText('Bloquear Cartão')).toBeTruthy();

  // The card is locked on another screen, so the known and the stored status are wrong now.
  await sandbox.control('answer', { operation: 'retrieveCard', status: 500 });
  // Changes the status through the app's own client but outside this tab, as another screen would.
  await act(() => changeCardStatus(getClient(), { newStatus: 'BLOCKED', id: 'card-1-physical' }));
  returnToTab();
  // The first failure, the success after the first return and the new failure make three. The
  // switch has to vanish then, since showing the earlier status would be wrong.
  expect(await sandbox.requests('retrieveCard')).toHaveLength(3);
  expect(screen.queryByLabelText('Bloquear Cartão')).toBeNull();
  returnToTab();
  expect(
    await screen.findByRole('switch', { name: 'Bloquear Cartão', checked: true }),
  ).toBeTruthy();
});

test('a card whose unlocking went through shows so, also if nobody heard of it', async () => {
  const { sandbox } = await openTab('profile/main');
  // The query includes the checked state, so finding the switch already proves whether the card is
  // locked.
  const isLocked = (checked: boolean) =>
    screen.findByRole('switch', { name: 'Bloquear Cartão', checked });
  const confirm = async () =>
    fireEvent.press(await screen.findByTestId('profile-screen-confirm-block-card-button'));
  fireEvent.press(await isLocked(false));
  await confirm();
  fireEvent.press(await isLocked(true));

  // The answer to the change gets lost, while the next line makes the card active in the sandbox.
  // The app sees a failure although the unlocking took effect, and has to find the real status
  // itself.
  await sandbox.control('answer', { operation: 'VornaWallet_updateCardStatus', drop: true });
  await sandbox.control('cards', { cpf: '52998224725', statuses: { 'card-1-physical': 'active' } });
  // Unlocking asks for the password. The locking above was confirmed without one.
  fireEvent.changeText(await screen.findByLabelText('Senha'), 'Senha123');
  await confirm();
  expect(await isLocked(false)).toBeTruthy();

  // The next message doesn't wait until these have been read.
  fireEvent.press(screen.getByText('Ativar cartão'));
  await screen.findByText('Você não possui cartões para ativar.');
  // The new message has taken the place of the earlier ones instead of queueing behind them.
  expect(screen.getAllByTestId('componentUISnackBar')).toHaveLength(1);
});

test.each([
  ['home/main', 'Busca de Produtos', 'medications/search'],
  ['home/main', 'Buscar Credenciados', 'authorized-network'],
  ['home/main', 'Ver Extrato', 'extract/main'],
  ['home/main', 'Dependentes', 'profile/dependents'],
  ['home/main', 'Lembretes', 'profile/reminder'],
  ['home/main', 'Reembolso', 'refund'],
  ['home/main', 'Token', 'token'],
  ['home/main', 'Anexar Receita', 'prescription/index'],
  ['home/main', 'Convidar', 'onboarding/owner-invite-dependents'],
  ['home/main', 'Fale Conosco', 'profile/contact-us'],
  ['profile/main', 'Cartão virtual', 'cards/virtual-card'],
  ['profile/main', 'Reembolso', 'refund/my-refunds'],
  ['profile/main', 'Fale conosco', 'profile/contact-us'],
] as const)('on %s, "%s" opens %s', async (tab, name, opened) => {
  // All rows share one configuration with the optional entries switched on, even those that don't
  // need it.
  const { place } = await openTab(tab, (services) =>
    services.control('config', {
      shortcuts: { active: true },
      invite_shortcut: { active: true },
      reminder: { active: true },
    }),
  );
  // Matches the beginning of the name only, because a button's label can go on after its title.
  const named = await screen.findAllByRole('button', { name: new RegExp(`^${name}`) });
  fireEvent.press(named[0] ?? screen.getByText(name));
  // A part of the name is enough, so "refund" also accepts a screen below it.
  await waitFor(() => expect(place().name).toContain(opened));
});

test('the way back from the reminders leads to the home', async () => {
  const { place } = await openTab('home/main', (services) =>
    services.control('config', { shortcuts: { active: true }, reminder: { active: true } }),
  );
  fireEvent.press(await screen.findByText('Lembretes'));
  fireEvent.press(await screen.findByRole('button', { name: 'Voltar' }));
  // The reminders belong to the profile's routes, yet the way back must end where the user came
  // from.
  await waitFor(() => expect(place().name).toBe('home/main'));
});

test.each([
  ['the new home', null, 'home-vorna-benefits/main', 'true'],
  ['the old one again, while the new one is the chosen one', 'true', 'home/main', null],
])('the interface switch leads to %s', async (_, stored, opened, kept) => {
  const { place } = await openTab('profile/main');
  // Written only after the old interface is open, so the switch meets a stored choice that differs
  // from what is shown. It then has to clear the value and lead to the old home, not set it again.
  if (stored) await setItem('is-vorna-enabled-interface', stored);
  fireEvent.press(await screen.findByLabelText('Habilitar/Desabilitar interface'));
  fireEvent.press(await screen.findByLabelText('Confirmar'));
  await waitFor(() => expect(place().name).toBe(opened));
  expect(await getItem('is-vorna-enabled-interface')).toBe(kept);
});
