/*
 * Runs `useFamilyStatement` inside a signed-in app against the sandbox's services, and checks what
 * is loaded, how often, and what stays visible when a load fails. `Tab` renders nothing; it puts
 * the results of the hook and of `useHomeStatement` into `current` and `home`, which the tests
 * read and act on. `open` signs in and waits for the first loads, and `settled` has to follow
 * later actions that load, since the variables change with each render of `Tab`.
 */
import { act, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { leaveSession } from '@/services/leave-session';
import { findAccount } from '../../../sandbox/services/accounts';
import { renderSignedIn } from '../../../test/renderSignedIn';
import { useFamilyStatement } from './useFamilyStatement';
import { useHomeStatement } from './useHomeStatement';

let current: ReturnType<typeof useFamilyStatement>;
let home: ReturnType<typeof useHomeStatement>;
/**
 * A function, so that an assertion after a load reads the newest render and not a result kept from
 * before.
 */
const shown = () => current;

/** Loads the statement like a tab that has just got the focus. */
const Tab = () => {
  const statement = useFamilyStatement();
  const { reload } = statement;
  current = statement;
  home = useHomeStatement();
  useEffect(() => reload(0), [reload]);
  return null;
};

/** Waits for the end of all loads. After one, the selected cycle may have to be loaded as well. */
const settled = () =>
  waitFor(() => {
    expect(current.isLoading).toBe(false);
    expect(current.status).not.toBe('loading');
  });

/**
 * Each step has an `act` of its own, because `selectOlder` moves from the position of the render
 * that made it. Several calls in one `act` would move by one cycle.
 */
const older = async (steps: number) => {
  for (let step = 0; step < steps; step++) act(() => current.selectOlder?.());
  await settled();
};

async function open(login: string, options?: Parameters<typeof renderSignedIn>[2]) {
  const { sandbox, world } = await renderSignedIn(
    login,
    { name: 'home' },
    { ...options, screen: Tab },
  );
  await settled();
  /** The number of requests so far: the one sent by the sign-in, those of the tab and that for cycles. */
  const requests = async () => (await sandbox.requests('Statement_beneficiaryByCard')).length;
  return { sandbox, world, requests };
}

// The first load brings three cycles, so two steps back to position 2 need no request. Position 3
// is beyond them and costs exactly one more.
test('an older cycle is asked for once, a card with gaps in its cycles included', async () => {
  const { requests } = await open('silvia.farias@example.com');
  expect(shown()).toMatchObject({ status: 'ready', cycleTexts: { description: 'Ciclo atual' } });
  expect(shown().members[0]?.data).toHaveLength(2);

  await older(2);
  expect(await requests()).toBe(2);
  await older(1);
  expect(await requests()).toBe(3);
  expect(shown()).toMatchObject({ status: 'ready', cycleTexts: { description: 'Ciclo fechado' } });
  expect(shown().members[0]?.data).toHaveLength(2);
});

test('a card with nothing yet ends its loading, in the current month', async () => {
  await open('paulo.tavares@example.com');
  expect(shown()).toMatchObject({ status: 'ready', cycle: undefined, selectOlder: undefined });
  expect(shown().members).toMatchObject([{ data: [] }]);
});

// Offline, position 3 is asked for once and then counts as failed, without a loop of requests.
// `reload` forgets that it was asked for, which allows another try.
test('a cycle that the stored copy lacks could not be loaded; it can be asked for again', async () => {
  const { sandbox } = await open('52998224725');
  await sandbox.control('device', { online: false });
  await older(3);
  expect(shown().status).toBe('failed');

  await sandbox.control('device', { online: true });
  act(() => shown().reload());
  await settled();
  expect(shown().status).toBe('ready');
});

test('an older month stays on the screen when a reload fails', async () => {
  const { sandbox } = await open('52998224725');
  await older(4);
  // Three cycles don't reach position 4. This newer answer replaces the shared statement, and the
  // month can be shown only because the hook adds the cycles of its own earlier answer.
  const variables = {
    cardNumber: '6371000002010100',
    pagination: { first: 3, after: null },
  };
  await act(() => home.getStatement({ variables }));
  await sandbox.control('device', { online: false });
  act(() => current.reload());
  await settled();
  expect(current).toMatchObject({ status: 'ready', cycleTexts: { isClosed: true } });
});

// Going back to position 5 and then one forward leaves 4 selected. The reload still asks for 6
// cycles, not 5, because it reaches as far as the oldest one selected.
test('the newest balance counts, whoever has asked for it, and reloads reach as far as before', async () => {
  const { sandbox } = await open('52998224725');
  await older(5);
  act(() => current.selectNewer?.());
  act(() => current.reload());
  await settled();
  const sent = await sandbox.requests('Statement_beneficiaryByCard');
  expect(sent.at(-1)?.variables).toMatchObject({ pagination: { first: 6 } });

  // The next answer has a credit but no cycles, so `ready` below shows that the purchases still
  // come from the earlier answer.
  const credit = { amount: 600, balance: 200 };
  await sandbox.control('answer', {
    operation: 'Statement_beneficiaryByCard',
    data: { Statement_beneficiaryByCard: { credit } },
  });
  const cardNumber = '6371000002010100';
  const pagination = { first: 3, after: null };
  await act(() => home.getStatement({ variables: { cardNumber, pagination } }));
  expect(current.statement.credit).toEqual(credit);
  expect(current.status).toBe('ready');
});

test('a card that was replaced is asked about as soon as its number is known', async () => {
  const { world } = await open('52998224725');
  const card = findAccount(world, '52998224725')?.profiles[0]?.beneficiary.activeCard;
  // Changes the account on the server's side alone. The app learns the new number from the
  // person's data during the reload, and must then load again by itself for that card.
  Object.assign(card ?? {}, { number: '6371000099990000' });
  act(() => shown().reload());
  await waitFor(() => expect(shown().statement.cardNumber).toBe('6371000099990000'));
  await settled();
  expect(shown()).toMatchObject({ status: 'ready', isOutdated: false });
});

// Compares the log of requests before and after. The card number disappears with the session,
// which must not be taken for a replaced card.
test('a sign-out loads nothing', async () => {
  const { sandbox } = await open('52998224725');
  const sent = await sandbox.log('request');
  await act(leaveSession);
  expect(await sandbox.log('request')).toEqual(sent);
});

/** An answer with a purchase for each member of the family, in which fields have failed. */
const incomplete = (changes: object) => {
  // `changes` comes last and replaces whole fields. The errors are sent along in any case, even if
  // nothing is replaced.
  const statement = {
    name: 'ANA',
    credit: { amount: 600, balance: 50 },
    cycles: cycleWith(purchaseFor(10)),
    dependents: [{ name: null, cycles: cycleWith(purchaseFor(20)) }],
    ...changes,
  };
  return { data: { Statement_beneficiaryByCard: statement }, errors: [{ message: 'Timeout' }] };
};
const cycleWith = (purchases: object | null) => ({ edges: [{ node: { id: '1', purchases } }] });
const purchaseFor = (total: number | null) => ({ edges: [{ node: { payment: { total } } }] });

// An error alone doesn't make a load fail: the last case lacks just a dependent's name and is
// ready. Where amounts of purchases are missing, the status is `failed` though the balance of 50
// is kept, as it arrived intact.
test.each([
  ['fails', { status: 500 }, 'failed', undefined],
  [
    'lacks the balance',
    incomplete({ credit: { amount: 600, balance: null } }),
    'failed',
    undefined,
  ],
  ['lacks the cycles', incomplete({ cycles: null }), 'failed', 50],
  ['lacks the purchases', incomplete({ cycles: cycleWith(null) }), 'failed', 50],
  ['lacks a price', incomplete({ cycles: cycleWith(purchaseFor(null)) }), 'failed', 50],
  ["lacks a dependent's purchases", incomplete({ dependents: [{ cycles: null }] }), 'failed', 50],
  ['lacks a name', incomplete({}), 'ready', 50],
])('a first load that %s shows no wrong amounts', async (_, answer, status, balance) => {
  // The answer is set before the sign-in and for several times, since the sign-in sends a
  // statement request of its own ahead of the tab.
  await open('52998224725', {
    before: (services) =>
      services.control('answer', { operation: 'Statement_beneficiaryByCard', ...answer, times: 9 }),
  });
  expect(shown().status).toBe(status);
  expect(shown().statement.credit?.balance).toBe(balance);
});
