/*
 * Drives the card screen through a signed-in app and a sandbox of services, and counts the
 * requests for a temporary number. The tests steer answers or hold them back, and most move
 * `Date.now` forward instead of waiting out minutes. They cover when the app asks again by itself,
 * and which answer wins if two requests overlap.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { FamilyCard } from '@/records/card';
import { wait } from '@/services/timing';
import { renderSignedIn } from '../../../../test/renderSignedIn';

const generate = 'Beneficiary_generateTemporaryCard';

/**
 * The fixed number starts with 6371 and the temporary ones with 6372, so a match for 6372 proves
 * that a loaded number is shown.
 */
const card: FamilyCard = {
  id: '23101',
  name: 'Teresa Albuquerque Sampaio',
  // After an invitation the app stores the dependent's CPF with dots and a hyphen.
  identity: '218.436.509-24',
  cardNumber: '6371000002310100',
  temporaryCardNumber: undefined,
  companyName: undefined,
  cardName: 'Teresa Sampaio',
  created_at: undefined,
  expire_at: undefined,
  dependentNumber: '00',
  type: 'holder',
  isHolder: true,
};

/** A number that never expires. */
const lasting = { temporaryCardNumber: '6372', created_at: null, expire_at: null, name: null };

type Steer = Parameters<typeof renderSignedIn>[2];

/** With an expiry, the card can be updated while its first number is still being loaded. */
const numbered: FamilyCard = { ...card, expire_at: '2999-12-31T00:00:00Z' };

const open = (options: Steer, shown = card) =>
  renderSignedIn(
    '218.436.509-24',
    {
      name: 'more',
      params: { screen: 'more/card-details-pharmacy', params: { card: shown, dependents: [] } },
    },
    options,
  );

// Puts the real `Date.now` back; otherwise the shifted clock would carry over into the next test.
afterEach(() => jest.restoreAllMocks());

test('a late answer to an older request does not replace a newer number', async () => {
  let letGo = async () => {};
  const { sandbox } = await open(
    {
      before: async (services) => {
        // Holds back the opening request; the one sent by the button is answered without waiting
        // for it.
        ({ letGo } = await services.hold({ operation: generate, data: { [generate]: lasting } }));
      },
    },
    numbered,
  );
  fireEvent.press(await screen.findByText('Atualizar cartão'));
  const number = (await screen.findByText(/^6372 /)).props.children;
  await letGo();
  expect(await sandbox.requests(generate)).toHaveLength(2);
  // The held answer would show as plain '6372'. It belongs to request 1, and the number of request
  // 2 is already shown, so the hook drops it.
  expect(screen.getByText(/^6372 /).props.children).toBe(number);
});

test('if a new number has already expired, the app asks again once, and then after a minute', async () => {
  const { sandbox } = await open({
    before: (services) => services.control('temporary-card', { seconds: -5 }),
  });
  const asked = () => sandbox.requests(generate);
  // The opening request sets no pause when its number has an expiry, so a second request follows
  // at once. That one asks for a refresh and starts the pause.
  expect(await asked()).toHaveLength(2);

  // Taken out before the spy is set, because the mock would otherwise call itself.
  const { now } = Date;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
  await waitFor(async () => expect(await asked()).toHaveLength(3));
});

test.each([{ status: 500 }, { failing: [`${generate}.temporaryCardNumber`] }])(
  'after %j the first request is not repeated at once, even if the known number has expired',
  async (failure) => {
    const { sandbox } = await open(
      { before: (services) => services.control('answer', { operation: generate, ...failure }) },
      { ...card, expire_at: '2020-01-01T00:00:00Z' },
    );
    expect(await screen.findByText(/^O Cartão expirou/)).toBeTruthy();
    // The failure sets a pause of 60,000 ms, which holds although the expiry in 2020 makes the
    // clock count as over.
    expect(await sandbox.requests(generate)).toHaveLength(1);
  },
);

test('a number whose expiry has failed stays visible, and gets its clock a minute later', async () => {
  const { sandbox } = await open({
    before: (services) =>
      services.control('answer', { operation: generate, failing: [`${generate}.expire_at`] }),
  });
  const number = (await screen.findByText(/^6372 /)).props.children;
  expect(await sandbox.requests(generate)).toHaveLength(1);
  expect(screen.queryByRole('timer')).toBeNull();

  // Held so that the test can look at the screen while the repeated request is under way.
  const held = await sandbox.hold({ operation: generate });
  const { now } = Date;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
  await held.asked();
  expect(screen.getByText(number)).toBeTruthy();
  await held.letGo();
  expect(await screen.findByRole('timer')).toBeTruthy();
  // The repeated request asks for the expiry without a refresh, so the number has to be the same.
  expect(screen.getByText(number)).toBeTruthy();
});

test('a number that never expires is not asked for again', async () => {
  const data = { [generate]: lasting };
  const { sandbox } = await open({
    before: (services) => services.control('answer', { operation: generate, data }),
  });
  await screen.findByText('6372');
  const { now } = Date;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
  // Longer than a second, so that the clock can tick with the shifted time.
  await act(() => wait(1100));
  expect(await sandbox.requests(generate)).toHaveLength(1);
});

test('a number whose answer was slow is replaced as soon as it expires', async () => {
  const { sandbox } = await open({});
  const asked = () => sandbox.requests(generate);
  await screen.findByText(/^6372 /);
  const { now } = Date;
  const at = (minutes: number) => new Date(now() + minutes * 60_000).toISOString();
  const slow = { temporaryCardNumber: '6372', created_at: at(0), expire_at: at(5), name: null };
  const data = { Beneficiary_generateTemporaryCard: slow };
  const { letGo } = await sandbox.hold({ operation: generate, data });
  fireEvent.press(await screen.findByText('Atualizar cartão'));
  expect(await asked()).toHaveLength(2);

  // The answer arrives a minute after the request, with four of its five minutes left.
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
  await letGo();
  await screen.findByText('6372');
  // The pause counts from the request, so it ends together with the number at five minutes.
  // Counted from the answer, it would last until minute six, and the wait below would time out.
  clock.mockImplementation(() => now() + 5 * 60_000);
  // Far less than the minute that the answer took.
  await waitFor(async () => expect(await asked()).toHaveLength(3), { timeout: 20_000 });
});

test('if the phone’s clock is ahead, a number is kept for as long as it lasts', async () => {
  const { now } = Date;
  const ago = (minutes: number) => new Date(now() - minutes * 60_000).toISOString();
  // Valid for five minutes, but the phone is ten minutes ahead.
  const valid = {
    temporaryCardNumber: '6372000000000001',
    created_at: ago(10),
    expire_at: ago(5),
    name: 'Teresa Sampaio',
  };
  const answer = { operation: generate, data: { Beneficiary_generateTemporaryCard: valid } };
  const { sandbox } = await open({
    before: async (services) => {
      await services.control('answer', answer);
      await services.control('answer', answer);
    },
  });
  const asked = () => sandbox.requests(generate);
  // By the phone's clock the first number looks expired, so the app asks again. The second answer
  // starts a pause as long as the number's life: expiry minus creation, five minutes.
  expect(await asked()).toHaveLength(2);

  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 4 * 60_000);
  await act(() => wait(1100));
  expect(await asked()).toHaveLength(2);
  clock.mockImplementation(() => now() + 5 * 60_000);
  await waitFor(async () => expect(await asked()).toHaveLength(3));
});

test('if another request fails, the number of the earlier one is shown', async () => {
  let letGo = async () => {};
  const { sandbox } = await open(
    {
      before: async (services) => {
        ({ letGo } = await services.hold({ operation: generate }));
        await services.control('answer', { operation: generate, status: 500 });
      },
    },
    numbered,
  );
  fireEvent.press(await screen.findByText('Atualizar cartão'));
  expect(await sandbox.requests(generate)).toHaveLength(2);
  // Request 2 has failed and brought no number, so the late answer to request 1 is still newer
  // than anything shown.
  await letGo();
  expect(await screen.findByText(/^6372 /)).toBeTruthy();
});
