/*
 * Plays 100 seeded runs in which storage, the request and the search may each fail, and requests
 * may come late or lose their answer. Each run tries again until the user is told, then expects
 * exactly one arrival.
 */
import { keyValueStore } from '@/platform/key-value-store';
import { inTime, numbersFrom } from '../../../../test/simulation';
import { requestsOf } from './requestsOf';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('in any order of failures, a request arrives once, and an answer is always told', async () => {
  let next = numbersFrom(1);
  const mayFail = () => {
    if (next() < 0.2) throw new Error('Something failed');
  };
  const { getItem, setItem } = keyValueStore;
  jest.spyOn(keyValueStore, 'getItem').mockImplementation(async (key) => {
    mayFail();
    return getItem(key);
  });
  jest.spyOn(keyValueStore, 'setItem').mockImplementation(async (key, value) => {
    mayFail();
    return setItem(key, value);
  });

  for (let seed = 1; seed <= 100; seed += 1) {
    next = numbersFrom(seed);
    let arrived = 0;
    let isAnswered = false;
    const request = async () => {
      mayFail();
      const delay = next() < 0.3 ? 30_000 * next() : 0;
      setTimeout(() => {
        arrived += 1;
      }, delay);
      if (delay > 0 || next() < 0.3) throw new Error('The answer was lost');
      isAnswered = true;
      return {};
    };
    const hasArrived = async () => {
      mayFail();
      return arrived > 0;
    };
    const requests = requestsOf<object>({ form: `form ${seed}`, beneficiaryId: '1', hasArrived });
    // `settle` goes first, so a request that has arrived after all counts as told and isn't sent
    // again.
    const attempt = async () => Boolean(await requests.settle()) || requests.send({}, request);

    let isTold = false;
    // An answer that came without being told also ends the loop. `isTold` is then false and the
    // expectation fails.
    while (!isTold && !isAnswered) isTold = await inTime(attempt().catch(() => false));
    // Every delay is below 30 seconds, so a late second arrival is counted before the check.
    await jest.advanceTimersByTimeAsync(30_000);
    expect([seed, isTold, arrived]).toEqual([seed, true, 1]);
  }
});
