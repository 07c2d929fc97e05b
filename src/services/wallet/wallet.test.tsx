/*
 * Drives the wallet's hooks and card functions against a simulated gateway and checks what a
 * screen would get. `answerOperations` sets the answer for the operations that follow, so a test
 * changes from success to failure by calling it again; it also returns the list of operations
 * sent. The hooks share answers outside their components, and the statement also keeps a stored
 * copy. Both outlive a single test, which is why storage is cleared before each test and the
 * session reset after it. The recurring question is which older data may stay visible when a newer
 * request is late, fails or comes back incomplete.
 */
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { getClient } from '@/services/graphql';
import { resetSession } from '@/services/session-reset';
import { answerOperations } from '../../../test/gateway';
import {
  askExtractAhead,
  changeCardStatus,
  resetCardPin,
  useCardDetails,
  useCardsByAccountHolder,
  useVornaBenefitsBalance,
  useVornaBenefitsExtract,
} from '.';

/**
 * One client serves all tests. `askExtractAhead` must get the same one that the hooks find in the
 * provider.
 */
const client = getClient();
/**
 * Each `renderHook` call builds its own tree around this client, so whatever two hooks both know
 * cannot come from React state within one tree.
 */
const wrapper = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

/**
 * Returns a handler, ready for `answerOperations`. `entries` below returns the plain answer, so
 * its callers wrap it in a function.
 */
const balances = (balance: number) => () => ({
  data: { VornaWallet_balanceAccountGroups: { balanceAccountList: [{ id: '1', balance }] } },
});
/**
 * `entries()` without names gives an empty list, which is a valid answer and not the same as null.
 */
const entries = (...names: string[]) => ({
  data: { VornaWallet_accountStatements: names.map((merchantName) => ({ merchantName })) },
});
/**
 * Throws the kind of error `fetch` raises without a connection, so no answer arrives at all.
 * Answers that arrive with `errors` are a different case, tested further down.
 */
const fail = () => {
  throw new TypeError('Failed to fetch');
};

// A statement stored by an earlier test could otherwise appear when a request fails.
beforeEach(() => localStorage.clear());
// Without this, balances loaded in one test would still be known in the next, and the first
// expectation of `undefined` would depend on test order.
afterEach(resetSession);

test('balances stay while newer ones are on their way, and when none come', async () => {
  const { result } = renderHook(useVornaBenefitsBalance, { wrapper });
  // Loading is already true before anything was asked, so a screen can start with its loading
  // state instead of an empty list.
  expect(result.current).toMatchObject({ loadingBalance: true, dataBalance: undefined });

  answerOperations(fail);
  await act(() => result.current.handleGetBalanceWithLoading());
  // Shared by the first failure, with nothing to show, and the last one, where the balance of 50
  // must remain.
  const failed = { loadingBalance: false, errorBalance: true };
  expect(result.current).toMatchObject({ ...failed, dataBalance: undefined });

  answerOperations(balances(50));
  await act(() => result.current.handleGetBalanceWithLoading());
  expect(result.current).toMatchObject({ errorBalance: false, dataBalance: [{ balance: 50 }] });

  answerOperations(fail);
  const asked = result.current.handleGetBalanceWithLoading;
  // Carries the promise out of the callback, so that the same request can be looked at while
  // pending and awaited later.
  let request: Promise<unknown> = Promise.resolve();
  // The braces matter: a callback that returned the promise would make `act` asynchronous, and the
  // state in between could not be checked.
  act(() => {
    request = asked();
  });
  expect(result.current).toMatchObject({ loadingBalance: true, dataBalance: [{ balance: 50 }] });
  // Lets the pending request fail. Only the flags may change; the 50 stays.
  await act(() => request);
  expect(result.current).toMatchObject({ ...failed, dataBalance: [{ balance: 50 }] });
});

test('all screens know the same balances, and none of them those of the person before', async () => {
  answerOperations(balances(50));
  // Two separate hooks: only `home` asks, yet `tab` must show the 50 too.
  const home = renderHook(useVornaBenefitsBalance, { wrapper });
  const tab = renderHook(useVornaBenefitsBalance, { wrapper });
  await act(() => home.result.current.handleGetBalanceWithLoading());
  expect(tab.result.current.dataBalance).toMatchObject([{ balance: 50 }]);

  // Wrapped in `act` because the reset changes what hooks that are still mounted return.
  act(resetSession);
  expect(tab.result.current.dataBalance).toBeUndefined();
  // The stored copy is not used for balances either.
  answerOperations(fail);
  await act(() => tab.result.current.handleGetBalanceWithLoading());
  expect(tab.result.current).toMatchObject({ errorBalance: true, dataBalance: undefined });
});

test("one balance's entries never stand below another, nor a month's below another month", async () => {
  // A placeholder until the promise below is built. Its callback runs at once, so the real
  // function is in place before anybody calls it.
  let answerSlow = () => {};
  const slow = new Promise<void>((resolve) => {
    answerSlow = resolve;
  });
  // Only the balance 'slow' waits for `answerSlow`; every other request is answered straight away.
  answerOperations(async ({ variables }) => {
    if (variables.balanceId === 'slow') await slow;
    return entries(`of ${variables.balanceId}`);
  });
  const { result } = renderHook(useVornaBenefitsExtract, { wrapper });
  // The order makes the race: 'slow' is asked first but answered last. Awaiting `replaced` gives
  // the late answer its chance to overwrite 'of fast' before the check.
  await act(async () => {
    const replaced = result.current.getExtract({ balanceId: 'slow' });
    await result.current.getExtract({ balanceId: 'fast' });
    answerSlow();
    await replaced;
  });
  expect(result.current.dataExtract).toEqual([{ merchantName: 'of fast' }]);

  // Without a connection: the stored copy is first about another balance, then about the right one.
  answerOperations(fail);
  await act(() => result.current.getExtract({ balanceId: 'other' }));
  expect(result.current).toMatchObject({ errorExtract: true, dataExtract: undefined });
  // The same balance with another start is another list: the compared keys are
  // "fast,2027-01-01,,100" and "fast,,,100".
  await act(() => result.current.getExtract({ balanceId: 'fast', starts: '2027-01-01' }));
  expect(result.current.dataExtract).toBeUndefined();
  await act(() => result.current.getExtract({ balanceId: 'fast' }));
  expect(result.current.dataExtract).toEqual([{ merchantName: 'of fast' }]);
});

test('entries that were asked for ahead are only shown for the same balance and person', async () => {
  answerOperations(({ variables }) => entries(`of ${variables.balanceId}`));
  const { result } = renderHook(useVornaBenefitsExtract, { wrapper });
  // Not awaited, so this request may still be under way when the hook asks for a different
  // balance.
  askExtractAhead(client, { balanceId: 'ahead' });
  await act(() => result.current.getExtract({ balanceId: 'other' }));
  expect(result.current.dataExtract).toEqual([{ merchantName: 'of other' }]);

  act(resetSession);
  answerOperations(() => entries('of the next person'));
  // The same variables as the request sent ahead, so only the reset keeps the two apart. Seeing
  // 'of ahead' here would mean that the previous person's answer was used.
  await act(() => result.current.getExtract({ balanceId: 'ahead' }));
  expect(result.current.dataExtract).toEqual([{ merchantName: 'of the next person' }]);
});

test('what came of an answer is shown although a field failed, but no amount that did not come', async () => {
  const errors = [{ message: 'Internal server error' }];
  // Gives the same data and errors to all three hooks. The balance is '7' each time, so the
  // statement stays the same list and earlier entries may remain. The hooks are declared further
  // down, which works because the function is first called after them.
  const answerWith = async (data: object | null) => {
    answerOperations(() => ({ data, errors }));
    await act(() => statement.current.getExtract({ balanceId: '7' }));
    await act(() => wallet.current.handleGetBalanceWithLoading());
    await act(() => cards.current.getCardsByHolder());
  };
  const accounts = (...balanceAccountList: (object | null)[]) => ({
    VornaWallet_balanceAccountGroups: { balanceAccountList },
  });
  // Keeps `result`, not `result.current`, since `current` is replaced with each render.
  const statement = renderHook(useVornaBenefitsExtract, { wrapper }).result;
  const wallet = renderHook(useVornaBenefitsBalance, { wrapper }).result;
  const cards = renderHook(useCardsByAccountHolder, { wrapper }).result;

  // Zero is an amount, so this entry must stay; a check for truthiness would drop it. The missing
  // `incentiveValue` does not hide it either.
  const entry = { merchantName: 'Padaria', transactionValue: 0, incentiveValue: null };
  // Has no amount but a status, which is enough to be shown.
  const request = { ...entry, transactionValue: null, incentiveStatus: 'in_analysis' };
  const account = { id: '1', balance: 50, label: null, benefitType: 'MEAL' };
  const untyped = { ...account, benefitType: null };
  // With nothing known before, an account without a type is still worth showing.
  await answerWith(accounts(untyped));
  expect(wallet.current).toMatchObject({ errorBalance: false, dataBalance: [untyped] });
  await answerWith({
    VornaWallet_accountStatements: [request, entry, { ...entry, transactionValue: null }, null],
    ...accounts(
      account,
      { id: '2', balance: null },
      { ...account, id: null },
      { ...untyped, id: '3' },
      null,
    ),
  });
  // The entry with neither amount nor status is dropped, and so is the null one.
  expect(statement.current).toMatchObject({ errorExtract: false, dataExtract: [request, entry] });
  expect(wallet.current).toMatchObject({ errorBalance: false, dataBalance: [account] });

  // Nothing usable is left here, so it counts as a failure and the earlier lists stay.
  const nothing = { VornaWallet_accountStatements: null, ...accounts({ id: '1', balance: null }) };
  // Account '2' is usable, but account '1', shown until now, has lost its balance. The earlier
  // list is kept whole instead of being replaced by a shorter one.
  const less = { ...nothing, ...accounts({ id: '1', balance: null }, { id: '2', balance: 5 }) };
  for (const data of [nothing, less, null]) {
    await answerWith(data);
    expect(statement.current).toMatchObject({ errorExtract: true, dataExtract: [request, entry] });
    expect(wallet.current).toMatchObject({ errorBalance: true, dataBalance: [account] });
    expect(cards.current).toMatchObject({ errorCards: true, dataCards: undefined });
  }

  const all = [account, { ...untyped, id: '3' }, { ...account, id: '4', benefitType: 'HEALTH' }];
  await answerWith(accounts(...all));
  expect(wallet.current).toMatchObject({ errorBalance: false, dataBalance: all });
  // Takes the type from one account at a time. For id '1' the answer lacks 'MEAL', yet the list
  // shown still has it. For id '3' nothing changes, as its type was null already.
  for (const { id } of all) {
    const oneUntyped = all.map((one) => (one.id === id ? { ...one, benefitType: null } : one));
    await answerWith(accounts(...oneUntyped));
    expect(wallet.current).toMatchObject({ errorBalance: false, dataBalance: all });
  }
});

test('the statement is asked for as the gateway expects it', async () => {
  const sent = answerOperations(() => entries());
  const { result } = renderHook(useVornaBenefitsExtract, { wrapper });
  await act(() => result.current.getExtract({ limitPage: 5 }));
  await act(() => result.current.getExtract({ starts: 'a', ends: 'b', page: 1, balanceId: '7' }));
  // A page or balance that was not given is left out, while a missing period is sent as empty text
  // and a missing limit as 100.
  expect(sent.map(({ variables }) => variables)).toEqual([
    { startPeriod: '', endPeriod: '', limit: 5 },
    { startPeriod: 'a', endPeriod: 'b', page: 1, balanceId: '7', limit: 100 },
  ]);
  // An empty statement is an answer: `[]`, not `undefined`.
  expect(result.current.dataExtract).toEqual([]);
});

test('blocked cards wait for their activation', async () => {
  const blocked = { id: '2', status: 'blocked' };
  const cards = [{ id: '1', status: 'active' }, blocked];
  answerOperations(() => ({ data: { VornaWallet_cardsByAccountHolder: cards } }));
  const { result } = renderHook(useCardsByAccountHolder, { wrapper });
  // Already false before the cards are loaded, not `undefined`.
  expect(result.current.hasCardToActivate).toBe(false);
  await act(() => result.current.getCardsByHolder());
  expect(result.current).toMatchObject({
    dataCards: cards,
    dataCardsToActivate: [blocked],
    hasCardToActivate: true,
  });
});

test("a card's details are not stored, nor shown for another card", async () => {
  const card = { id: 'a' };
  answerOperations(() => ({ data: { VornaWallet_cardDetails: card } }));
  const { result } = renderHook(useCardDetails, { wrapper });
  await act(() => result.current.getCardDetails('a'));
  expect(result.current.dataCard).toEqual(card);
  // Storage was cleared before the test, so any item found here would come from this request.
  expect(localStorage).toHaveLength(0);

  answerOperations(fail);
  await act(() => result.current.getCardDetails('b'));
  // Unlike balances, the earlier answer must go: it describes card 'a', not 'b'.
  expect(result.current).toMatchObject({ errorCard: true, dataCard: undefined });
});

test('a change of a card whose id is missing never reaches the gateway', async () => {
  // Would answer a request if one were sent. A rejection alone could also come from this empty
  // answer, so the empty `sent` list is what proves that nothing left the app.
  const sent = answerOperations(() => ({ data: {} }));
  await expect(changeCardStatus(client, { newStatus: 'ACTIVE', id: '' })).rejects.toThrow();
  await expect(resetCardPin('2580', '')).rejects.toThrow();
  expect(sent).toEqual([]);
});
