import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { AppState, type AppStateStatus, BackHandler, RefreshControl } from 'react-native';
import { setItem } from '@/services/storage';
import type { Held } from '../../../e2e/SandboxControl';
import { findAccount } from '../../../sandbox/services/accounts';
import { createWorld } from '../../../sandbox/world';
import { renderSignedIn } from '../../../test/renderSignedIn';

const ana = '529.982.247-25';
const norberto = '384.756.192-82';
const home = {
  name: 'home-vorna-benefits',
  params: { screen: 'home-vorna-benefits/main' },
} as const;

// Gives back the real clock, app state and back key, so that no test runs with the spies of an
// earlier one.
afterEach(() => jest.restoreAllMocks());

/**
 * Matches the start of the label alone, because the rest depends on whether the amounts are shown.
 */
const eye = /^Seu saldo está/;
const showAmounts = async () => fireEvent.press(await screen.findByRole('button', { name: eye }));
/**
 * Calls the handler directly instead of imitating the gesture. Awaiting act lets the updates it
 * causes settle.
 */
const pull = () => act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());

test('keeps what is known through a refresh without an answer, and says that it may be old', async () => {
  const { sandbox } = await renderSignedIn(ana, home);
  await showAmounts();
  await screen.findByText('R$ 698,45');

  // Only the balances fail here, so the note comes from them and not from the transactions.
  const operation = 'VornaWallet_balanceAccountGroups';
  await sandbox.control('answer', { operation, status: 500 });
  await pull();
  expect(await screen.findByText('Não foi possível atualizar.')).toBeTruthy();
  expect(screen.getByText('R$ 698,45')).toBeTruthy();

  // The new balance proves that the button really asks again: removing the note alone would leave
  // the old amount.
  await sandbox.control('person', { cpf: ana, balances: { FOOD_MEAL: 12.5 } });
  fireEvent.press(screen.getByText('Tentar novamente'));
  expect(await screen.findByText('R$ 12,50')).toBeTruthy();
  expect(screen.queryByText('Não foi possível atualizar.')).toBeNull();

  // The failure has to be set again, since the earlier one was used up by the first refresh and
  // the retry got its answer.
  await sandbox.control('answer', { operation, status: 500 });
  await pull();
  await screen.findByText('Não foi possível atualizar.');
  // Leaving the tab and returning must clear the note without a press on the retry button.
  fireEvent.press(screen.getByRole('tab', { name: 'Mais opções.' }));
  fireEvent.press(screen.getByRole('tab', { name: 'Ir para o início.' }));
  await waitFor(() => expect(screen.queryByText('Não foi possível atualizar.')).toBeNull());
});

test('says that the pharmacy’s balance may be old when it comes from an earlier visit', async () => {
  const { sandbox } = await renderSignedIn('olivia.santana@example.com', home);
  await screen.findByLabelText('Benefício Saldo, O saldo é R$ 343,10');
  // Both requests that a try sends for this balance are dropped, so neither can bring an answer.
  // The next test counts the same two.
  await sandbox.control('answer', {
    operation: 'Statement_beneficiaryByCard',
    drop: true,
    times: 2,
  });
  await pull();
  fireEvent.press(await screen.findByText('Não foi possível atualizar.'));
  await waitFor(() => expect(screen.queryByText('Não foi possível atualizar.')).toBeNull());
  // The amount is unchanged after the retry, so it is the missing note that shows the success.
  expect(screen.getByLabelText('Benefício Saldo, O saldo é R$ 343,10')).toBeTruthy();
});

test('another try asks about the card that has replaced the last one', async () => {
  const leaveAndReturn = watchApp();
  const { sandbox, world } = await renderSignedIn('olivia.santana@example.com', home);
  await screen.findByLabelText('Benefício Saldo, O saldo é R$ 343,10');
  // This is the sandbox's own record, so changing it replaces the card on the server while the app
  // still knows the old number.
  const card = findAccount(world, 'olivia.santana@example.com')?.profiles[0]?.beneficiary
    .activeCard;
  const number = '6371000099990000';
  Object.assign(card ?? {}, { number });
  leaveAndReturn();
  const retry = await screen.findByText('Não foi possível atualizar.');
  const operation = 'Statement_beneficiaryByCard';
  // Counted before the retry, so that the requests of the sign-in and of the return can be cut off
  // below.
  const before = await sandbox.requests(operation);

  fireEvent.press(retry);
  await waitFor(() => expect(screen.queryByText('Não foi possível atualizar.')).toBeNull());
  const asked = (await sandbox.requests(operation)).slice(before.length);
  // The length is checked first because the loop would pass without a single check if nothing had
  // been asked.
  expect(asked).toHaveLength(2);
  for (const { variables } of asked) expect(variables).toMatchObject({ cardNumber: number });
});

test.each([
  ['paulo.tavares@example.com', 'Benefício Saldo, O saldo é R$ 0,00', undefined],
  [
    'gustavo.teixeira@example.com',
    'Benefício Despesas corporativas, O saldo é R$ -12,50',
    'R$ -12,50',
  ],
  ['fernanda.rocha@example.com', 'Benefício Vale-cultura, O saldo é R$ 10,10', 'R$ 10,10'],
  [ana, 'Benefício Rom ófice, O saldo é R$ 85,10', 'R$ 85,10'],
])('%s hears "%s", and sees %s', async (person, spoken, shown) => {
  await renderSignedIn(person, home, {
    // Otherwise Gustavo's company asks for a facial check first.
    before: (services) => services.control('person', { cpf: '70080090036', facematch: 1 }),
  });
  const row = await screen.findByRole('button', { name: spoken });
  // The row is found by its spoken amount while the amounts are still hidden. A row with an amount
  // already has one text with R$ at this point, and the zero balance of the first case has none.
  expect(within(row).queryAllByText(/R\$/)).toHaveLength(shown ? 1 : 0);
  await showAmounts();
  if (shown) expect(within(row).getByText(shown)).toBeTruthy();
});

test('without a card there is no pharmacy balance to wait for', async () => {
  const { people } = createWorld('http://sandbox.test');
  const profiles = people.find(({ cpf }) => cpf === '52998224725')?.profiles ?? [];
  // Changes a separate world, not the one the app talks to. It reaches the app only as the
  // prepared answer below.
  for (const { beneficiary } of profiles)
    Object.assign(beneficiary.activeCard ?? {}, { number: null });
  await renderSignedIn(ana, home, {
    before: (services) =>
      services.control('answer', {
        operation: 'Beneficiary_profilesByIdentity',
        data: { Beneficiary_profilesByIdentity: profiles },
        times: 9,
      }),
  });
  // Waits for another balance first. The two checks for absence would pass at once on a page that
  // is still empty.
  await screen.findByLabelText('Benefício Mobilidade, O saldo é R$ 130,00');
  expect(screen.queryByLabelText(/^Benefício Saldo,/)).toBeNull();
  expect(screen.queryByLabelText('Carregando')).toBeNull();
});

test('takes over what the sign-in has asked for, also while it is on its way', async () => {
  // The home sends the requests for the balances, which were sent before for another reason, and for the
  // cycles.
  const requests = {
    VornaWallet_balanceAccountGroups: 2,
    VornaWallet_accountStatements: 1,
    cardsByAccountHolder: 1,
    Statement_beneficiaryByCard: 2,
  };
  // Filled in by the before callback, and so undefined for the type checker until then.
  let held: Held | undefined;
  const { sandbox } = await renderSignedIn(ana, home, {
    before: async (services) => {
      // Keeps this answer back, so that the home is opened while the request of the sign-in is
      // still open.
      held = await services.hold({ operation: 'Statement_beneficiaryByCard' });
      for (const operation of Object.keys(requests)) {
        // The first request of each operation is let through and later ones get a 500. The home
        // therefore has to show what the first ones brought.
        await services.control('answer', { operation, skip: 1, status: 500 });
      }
    },
  });
  // Released only after the home has been rendered. Letting it go earlier would not test the
  // takeover of an open request.
  await held?.letGo();
  for (const [operation, count] of Object.entries(requests)) {
    expect(await sandbox.requests(operation)).toHaveLength(count);
  }
  expect(await screen.findByLabelText('Benefício Mobilidade, O saldo é R$ 130,00')).toBeTruthy();
  expect(await screen.findByLabelText('Benefício Saldo, O saldo é R$ 399,20')).toBeTruthy();
  expect(await screen.findByText('Posto Estrada Nova')).toBeTruthy();
});

/** Gives a function that plays a visit to another app. */
function watchApp() {
  // Does nothing until the app registers its listener, so watchApp must be called before
  // renderSignedIn. Each registration replaces the last, and only the newest listener hears of the
  // visit.
  let change: (state: AppStateStatus) => void = () => undefined;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    change = listener;
    return { remove: () => undefined };
  });
  return () => {
    // Both states are sent, in this order, because a return is only a return after the app has
    // been in the background.
    act(() => change('background'));
    act(() => change('active'));
  };
}

test('asks again when the person comes back to the app', async () => {
  const leaveAndReturn = watchApp();
  const { sandbox } = await renderSignedIn(ana, home);
  await showAmounts();
  await screen.findByText('R$ 130,00');
  // Changes the balance behind the app's back, so the new amount can appear only if the return
  // sends a request.
  await sandbox.control('person', { cpf: ana, balances: { FUEL: 12.5 } });
  leaveAndReturn();
  expect(await screen.findByText('R$ 12,50')).toBeTruthy();
});

test('says on the return to the app that the session has expired meanwhile', async () => {
  const leaveAndReturn = watchApp();
  const { place } = await renderSignedIn('marina.vidal@example.com', home);
  await screen.findByLabelText('Benefício Refeição, O saldo é R$ 452,60');
  const now = Date.now;
  // Moves the clock on by 3,600,000 ms, which is one hour, while time goes on running.
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 3_600_000);
  leaveAndReturn();
  await waitFor(() => expect(place().name).toBe('tokenExpired'));
});

test('leads to the incentive’s terms until they are accepted, then to its balance', async () => {
  const { place } = await renderSignedIn(ana, home);
  const incentive = /^Benefício Vorna Tivaro/;
  fireEvent.press(await screen.findByRole('button', { name: incentive }));
  const benefitType = 'balance-1-4';
  // Compares the whole place, so the parameter for accepted terms must be absent here.
  expect(place()).toEqual({ name: 'incentive/info', params: { benefitType } });
});

test('takes the terms as accepted by this person alone', async () => {
  await renderSignedIn(ana, home, {
    before: () => setItem('incentive_terms_accepted', 'null|ana.moreira@example.com'),
  }).then(async ({ place }) => {
    // Press and check are repeated together, so a press that comes before the stored acceptance
    // has been read doesn't decide the test.
    await waitFor(async () => {
      fireEvent.press(await screen.findByRole('button', { name: /^Benefício Vorna Tivaro/ }));
      expect(place()).toEqual({
        name: 'vorna-benefits-v2/main',
        params: { benefitType: 'balance-1-4', isIncentiveTermsAccepted: true },
      });
    });
  });
});

test('opens the balance that a transaction belongs to', async () => {
  const { place } = await renderSignedIn(ana, home);
  fireEvent.press(await screen.findByText('Posto Estrada Nova'));
  // The id of the balance is expected, not the number of the benefit's kind.
  expect(place().params).toEqual({ benefitType: 'balance-1-2' });
});

/**
 * Gives the banners in their order, each as the first 12 characters of its label. The card and the
 * product both become 'Tavelmira Vo', so only their number and position tell them apart: with
 * both, the card comes first.
 */
const banners = () =>
  screen
    .getAllByLabelText(/DorviFarmácia|indústria|Ative agora|Ruvo \+ Saúde|Um cartão/)
    .map(({ props }) => String(props.accessibilityLabel).slice(0, 12));

test.each([
  [
    'all there are, also after a gap in the partners',
    {},
    [null, { id: 1, show: true }],
    ['Navegue até ', 'Ative seu be', 'Tavelmira Vo', 'Ruvo + Saúde', 'Tavelmira Vo'],
  ],
  [
    'no partner whose entry is a text',
    {},
    [{ id: '1', show: 'true' }],
    ['Navegue até ', 'Ative seu be', 'Tavelmira Vo', 'Tavelmira Vo'],
  ],
  [
    'the product alone',
    { HabilitaTavelmiraStoreApp: null, HabilitaIntegraçãoPBMApp: null },
    [],
    ['Tavelmira Vo', 'Tavelmira Vo'],
  ],
])('offers by banners %s', async (_, parameters, vorna_partners, expected) => {
  await renderSignedIn(norberto, home, {
    before: async (services) => {
      // The shop's banner is expected although its flag is the text 'false': any non-empty text
      // counts as on. The last case uses null to turn the flags off.
      const on = { HabilitaTavelmiraStoreApp: 'false', HabilitaIntegraçãoPBMApp: 'true' };
      await services.control('person', { cpf: norberto, parameters: { ...on, ...parameters } });
      await services.control('config', { vorna_partners });
    },
  });
  // Waits for the complete list, because the banners change as the configuration and the card
  // arrive.
  await waitFor(() => expect(banners()).toEqual(expected));
});

test.each([
  ['328', 0],
  ['329', 1],
])('with the first company in group %s, the partner has %i banners', async (id, count) => {
  const carlos = '11144477735';
  const { people } = createWorld('http://sandbox.test');
  const profiles = people.find(({ cpf }) => cpf === carlos)?.profiles ?? [];
  // Only the first profile's company gets the group, since that profile alone decides about the
  // partner's banner.
  Object.assign(profiles[0]?.company ?? {}, { group: { id } });
  await renderSignedIn(carlos, home, {
    profile: 1,
    before: async (services) => {
      await services.control('config', { vorna_partners: [{ id: 1, show: true }] });
      await services.control('answer', {
        operation: 'Beneficiary_profilesByIdentity',
        data: { Beneficiary_profilesByIdentity: profiles },
        times: 9,
      });
    },
  });
  // The product's banner has no condition, so once it is there the banners have been drawn and a
  // count of 0 means something.
  await screen.findByLabelText(/Um cartão/);
  expect(screen.queryAllByLabelText(/^Ruvo \+ Saúde/)).toHaveLength(count);
});

test('asks at the back key whether to sign out; the shop is left by it', async () => {
  // Follows registration and removal, so that a screen which has been left no longer receives the
  // key.
  const handlers = new Set<Parameters<typeof BackHandler.addEventListener>[1]>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    handlers.add(handler);
    return { remove: () => handlers.delete(handler) };
  });
  const event = { type: 'hardwareBackPress', timeStamp: 0 };
  // Asks the newest handler first and stops at the first that returns true, as React Native does.
  // The order matters, because the question must not come before a screen's own handling.
  const pressBack = () => act(() => void [...handlers].reverse().some((handle) => handle(event)));

  const { place } = await renderSignedIn(ana, home);
  fireEvent.press(await screen.findByRole('tab', { name: 'Compre aqui' }));
  await waitFor(() => expect(place().name).toBe('pharmacy'));
  // The shop hides the tab bar and with it the question, so the next press can only lead back.
  expect(screen.queryByRole('tab', { name: 'Mais opções.' })).toBeNull();
  pressBack();
  expect(place().name).toBe('home-vorna-benefits/main');
  expect(screen.queryByText('Sair do aplicativo')).toBeNull();

  // The same key now asks, since the tab bar is mounted again on the home.
  pressBack();
  expect(await screen.findByText('Sair do aplicativo')).toBeTruthy();
  fireEvent.press(screen.getByText('Confirmar'));
  await waitFor(() => expect(place().name).toBe('onboarding/login'));
});
