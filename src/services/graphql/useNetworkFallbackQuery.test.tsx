/*
 * Runs the hook through React against a gateway whose answers each test chooses. The tests look at
 * two things: the promise of a single run, and the current result, which follows later because an
 * effect settles it. Answers from earlier runs lie in `localStorage`, so a test first lets a
 * request succeed and then lets the next one fail to see the stored answer come back.
 */
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { resetSession } from '@/services/session-reset';
import { QUERY_VORNABENEFITS_CARD_DETAILS as QUERY } from '@/services/wallet';
import { answerOperations } from '../../../test/gateway';
import { turns } from '../../../test/turns';
import { getClient } from './client';
import { useNetworkFallbackQuery } from './useNetworkFallbackQuery';

const client = getClient();
const wrapper = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);
/**
 * Read `hook.current` anew after each step: every render replaces its value, so a copy would keep
 * the old result.
 */
const render = () => renderHook(() => useNetworkFallbackQuery(QUERY), { wrapper }).result;

/**
 * The card is the same for each id asked, so only `variables` shows which request brought it.
 */
const card = { id: '1', maskedPan: '**** 1234' };
const succeed = () => ({ data: { VornaWallet_cardDetails: card } });
const fail = () => {
  throw new TypeError('Failed to fetch');
};
/**
 * The gateway did answer here, but with errors and no data, which is another way to fail than a
 * lost connection.
 */
const refuse = () => ({ data: null, errors: [{ message: 'Cartão não encontrado' }] });

beforeEach(() => localStorage.clear());

test.each([
  ['the connection fails', fail],
  ['the gateway refuses', refuse],
])('serves the last good answer when %s, and tells what it answers', async (_case, failing) => {
  const hook = render();
  expect(hook.current[1]).toMatchObject({ called: false, loading: false, data: undefined });

  answerOperations(succeed);
  await act(() => hook.current[0]({ variables: { id: '1' } }));
  // The data appear in the result only after `store` has finished, so the failure below finds them
  // stored.
  await waitFor(() => expect(hook.current[1].data?.VornaWallet_cardDetails).toEqual(card));

  answerOperations(failing);
  const answer = await act(() => hook.current[0]({ variables: { id: '2' } }));
  // This run asked for id 2, but the data came with id 1, and the answer has to say so.
  expect(answer).toMatchObject({
    data: { VornaWallet_cardDetails: card },
    variables: { id: '1' },
    error: undefined,
    isStored: true,
    failure: expect.any(Error),
  });
  await waitFor(() => expect(hook.current[1].loading).toBe(false));
  expect(hook.current[1].data?.VornaWallet_cardDetails).toEqual(card);
  expect(hook.current[1].error).toBeUndefined();
  expect(hook.current[1].variables).toEqual({ id: '1' });
});

test('keeps the data alone, and serves data that came without its question', async () => {
  const hook = render();
  answerOperations(succeed);
  await act(() => hook.current[0]({ variables: { id: '1' } }));
  await waitFor(() => expect(localStorage.length).toBe(2));
  // `localStorage` promises no order. The data's key is the beginning of the other key, so sorting
  // puts it first.
  const [key = '', question = ''] = [localStorage.key(0), localStorage.key(1)].map(String).sort();
  expect(key).toMatch(/^cache-[0-9a-f]{32}$/);
  expect(JSON.parse(localStorage.getItem(key) ?? '')).toEqual({ VornaWallet_cardDetails: card });

  localStorage.removeItem(question);
  answerOperations(fail);
  const answer = await act(() => hook.current[0]({ variables: { id: '2' } }));
  expect(answer).toMatchObject({ data: { VornaWallet_cardDetails: card }, variables: undefined });
});

test('an answer that arrives after its session ended is nobody’s', async () => {
  const hook = render();
  answerOperations(succeed);
  await act(() => hook.current[0]({ variables: { id: '1' } }));
  answerOperations(async () => {
    resetSession();
    return succeed();
  });
  // Removes what the first run stored. Otherwise its two entries would hide whether the late
  // answer was written.
  localStorage.clear();
  await act(() => expect(hook.current[0]({ variables: { id: '1' } })).rejects.toBeTruthy());
  expect(localStorage.length).toBe(0);
});

test('without a stored answer the failure stays one', async () => {
  const hook = render();
  answerOperations(fail);
  const answer = await act(() => hook.current[0]({ variables: { id: '1' } }));
  expect(answer.error?.message).toBe('Network error: Network request failed');
  // With nothing stored, `withStored` hands the failure back, which puts the error into the result
  // again.
  await waitFor(() =>
    expect(hook.current[1].error?.message).toBe('Network error: Network request failed'),
  );
  expect(localStorage.length).toBe(0);
});

test('a run that a newer one replaces leaves the result to the newer one', async () => {
  const hook = render();
  let answerSlow = () => {};
  const slow = new Promise<void>((resolve) => {
    answerSlow = resolve;
  });
  answerOperations(async ({ variables }) => {
    if (variables.id === 'slow') await slow;
    return { data: { VornaWallet_cardDetails: { ...card, id: variables.id } } };
  });
  await act(async () => {
    // The handler is attached at once, because this test accepts either outcome of the replaced
    // run.
    const replaced = hook.current[0]({ variables: { id: 'slow' } }).catch(() => undefined);
    await hook.current[0]({ variables: { id: 'fast' } });
    // The slow answer is let go only after the fast one has arrived, so it would overwrite the
    // result if it still counted.
    answerSlow();
    await replaced;
  });
  // `waitFor` would pass at its first look, before a late answer could do harm.
  await turns();
  expect(hook.current[1].data?.VornaWallet_cardDetails?.id).toBe('fast');
});
