/*
 * Checks the function that `useSendQuery` gives, mainly by the promise of each request and by what
 * is left in `localStorage`. The hook keeps no React state, so no test has to wait for a render of
 * it. The last test turns to `useNetworkFallbackQuery`, which uses the same key and the same
 * stored entries but shows its answer as state.
 */
import { NetworkStatus } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { resetSession } from '@/services/session-reset';
import { QUERY_VORNABENEFITS_CARD_DETAILS as QUERY } from '@/services/wallet';
import { answerOperations } from '../../../test/gateway';
import { getClient } from './client';
import { useNetworkFallbackQuery } from './useNetworkFallbackQuery';
import { useSendQuery } from './useSendQuery';

const client = getClient();
const wrapper = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);
const render = () => renderHook(() => useSendQuery(QUERY), { wrapper }).result;

const card = { id: '1', maskedPan: '**** 1234' };
const succeed = () => ({ data: { VornaWallet_cardDetails: card } });
const fail = () => {
  throw new TypeError('Failed to fetch');
};
const refuse = () => ({ data: null, errors: [{ message: 'Cartão não encontrado' }] });

// Stored answers outlast a screen, so without this a test would find those of the test before it.
beforeEach(() => localStorage.clear());

// With the error policy `all` both failures come back as the `error` of a result, so both take the
// way through `withStored`.
test.each([
  ['the connection fails', fail],
  ['the gateway refuses', refuse],
])('serves the last good answer when %s, and tells what it answers', async (_case, failing) => {
  const hook = render();
  answerOperations(succeed);
  const first = await act(() => hook.current({ variables: { id: '1' } }));
  expect(first).toMatchObject({ data: { VornaWallet_cardDetails: card }, error: undefined });

  answerOperations(failing);
  // Only one answer is kept for each document, so the request for id 2 gets the data of id 1.
  const answer = await act(() => hook.current({ variables: { id: '2' } }));
  expect(answer).toMatchObject({
    data: { VornaWallet_cardDetails: card },
    variables: { id: '1' },
    isStored: true,
    failure: expect.any(Error),
  });
});

test('keeps the data alone, and serves data that came without its question', async () => {
  const hook = render();
  answerOperations(succeed);
  await act(() => hook.current({ variables: { id: '1' } }));
  // One entry has the data and the other, whose key ends in `-variables`, has the variables.
  await waitFor(() => expect(localStorage.length).toBe(2));
  const [key = '', question = ''] = [localStorage.key(0), localStorage.key(1)].map(String).sort();
  expect(key).toMatch(/^cache-[0-9a-f]{32}$/);
  expect(JSON.parse(localStorage.getItem(key) ?? '')).toEqual({ VornaWallet_cardDetails: card });

  // Data without an entry for their variables are still served, but nobody can tell any more what
  // they answer.
  localStorage.removeItem(question);
  answerOperations(fail);
  const answer = await act(() => hook.current({ variables: { id: '2' } }));
  expect(answer).toMatchObject({ data: { VornaWallet_cardDetails: card }, variables: undefined });
});

test('an answer that arrives after its session ended is nobody’s', async () => {
  const hook = render();
  answerOperations(succeed);
  await act(() => hook.current({ variables: { id: '1' } }));
  // The session ends while the request is on its way. `checkWanted` then throws before `store` is
  // reached, so even a good answer is not written.
  answerOperations(async () => {
    resetSession();
    return succeed();
  });
  localStorage.clear();
  await act(() => expect(hook.current({ variables: { id: '1' } })).rejects.toBeTruthy());
  expect(localStorage.length).toBe(0);
});

test('without a stored answer the failure stays one', async () => {
  const hook = render();
  answerOperations(fail);
  const answer = await act(() => hook.current({ variables: { id: '1' } }));
  // The reason stays in `error`; it moves to `failure` only if a stored answer takes its place.
  expect(answer.error?.message).toBe('Network error: Network request failed');
  expect(localStorage.length).toBe(0);
});

test('a newer request cancels the last one, and so does leaving the screen', async () => {
  const { result, unmount } = renderHook(() => useSendQuery(QUERY), { wrapper });
  let answer = () => {};
  // Holds both requests open until `answer` is called, so that they are cancelled while they wait.
  const held = new Promise<void>((resolve) => {
    answer = resolve;
  });
  answerOperations(() => held.then(succeed));
  const replaced = result.current({ variables: { id: '1' } });
  // The second call aborts the first request, and `unmount` aborts the second. Both happen before
  // the gateway answers.
  const left = result.current({ variables: { id: '2' } });
  unmount();
  answer();
  // The text is only a part of the message. The promises may fail before these lines wait for
  // them, because the hook has attached a handler of its own.
  await expect(replaced).rejects.toThrow('cancelled');
  await expect(left).rejects.toThrow('cancelled');
  expect(localStorage.length).toBe(0);
});

test('the current result of a query keeps the last good data, without an error', async () => {
  const hook = renderHook(() => useNetworkFallbackQuery(QUERY), { wrapper }).result;
  const ask = (id: string) => act(() => hook.current[0]({ variables: { id } }));
  // The network status still tells of the failure when stored data stand in and `error` is gone. A
  // screen can notice it by that.
  const failed = { loading: false, networkStatus: NetworkStatus.error };
  expect(hook.current[1]).toMatchObject({ called: false, loading: false, data: undefined });

  answerOperations(fail);
  await ask('1');
  // Nothing is stored yet, so the error stays. The same failure after a success, further down,
  // shows data instead.
  await waitFor(() => expect(hook.current[1]).toMatchObject({ ...failed, data: undefined }));
  expect(hook.current[1].error).toBeTruthy();

  answerOperations(succeed);
  await ask('1');
  const data = { VornaWallet_cardDetails: card };
  await waitFor(() => expect(hook.current[1]).toMatchObject({ loading: false, data }));
  answerOperations(fail);
  await ask('2');
  await waitFor(() => expect(hook.current[1]).toMatchObject({ ...failed, data, error: undefined }));
});
