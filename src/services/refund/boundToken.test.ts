/*
 * Checks when a binding of the session to a card is reused and when it is requested again. The
 * tests count the requests at a simulated gateway and move a fake clock, which starts at 12:00
 * UTC, to reach the ends of a binding's hour.
 */
import { getClient } from '@/services/graphql';
import { setItem } from '@/services/storage';
import { answerOperations } from '../../../test/gateway';
import { bindSession, isSessionBound } from './boundToken';

const bound = { accessToken: 'a', type: 'Bearer', expiresIn: 60 };
const bind = (cardNumber: string) => bindSession(getClient(), { variables: { cardNumber } });
const answer = () => ({ data: { Refund_bindCurrentTokenToCard: bound } });

beforeEach(async () => {
  // These two stay real so that code waiting on them can go on while the clock stands still.
  jest.useFakeTimers({
    now: new Date('2027-01-01T12:00:00Z'),
    doNotFake: ['nextTick', 'queueMicrotask'],
  });
  // This entry has not run out but names no card or session, so it must not count: the first
  // `bind` still sends a request.
  await setItem('refundBindedToken', '{"tokenValidUntil":"2028-01-01T00:00:00.000Z"}');
  await setItem('token', 'header.claims.first');
});
afterEach(() => jest.useRealTimers());

test('a binding counts for its card and its session, for an hour', async () => {
  const sent = answerOperations(answer);
  const [first, second] = [bind('111'), bind('111')];
  expect([first.isShared, second.isShared]).toEqual([false, true]);
  expect((await first.bound).token).toMatchObject({
    ...bound,
    tokenValidUntil: '2027-01-01T13:00:00.000Z',
  });
  expect(await second.bound).toBe(await first.bound);
  expect(sent).toHaveLength(1);

  jest.setSystemTime(new Date('2027-01-01T12:59:59Z'));
  expect(await isSessionBound('111')).toBe(true);
  expect(await isSessionBound('222')).toBe(false);
  expect((await bind('111').bound).isStored).toBe(true);

  await setItem('token', 'header.claims.second');
  expect(await isSessionBound('111')).toBe(false);
  await bind('111').bound;
  expect(sent).toHaveLength(2);
  jest.setSystemTime(new Date('2027-01-01T13:59:59Z'));
  // The second binding was made at 12:59:59, so its hour ends at exactly this instant, which no
  // longer counts.
  expect(await isSessionBound('111')).toBe(false);
});

test('a binding from when the clock was ahead ends when the clock is put right', async () => {
  const sent = answerOperations(answer);
  jest.setSystemTime(new Date('2027-01-01T17:00:00Z'));
  await bind('111').bound;
  jest.setSystemTime(new Date('2027-01-01T12:00:00Z'));
  // The binding made at 17:00 would run until 18:00, six hours from the corrected time and longer
  // than a new one can last, so it is requested again.
  expect((await bind('111').bound).isStored).toBe(false);
  expect(sent).toHaveLength(2);
});

test('after a refused binding, or one without its token, the next one tries again', async () => {
  const answerPartly = (binding: object | null) =>
    answerOperations(() => ({
      data: { Refund_bindCurrentTokenToCard: binding },
      errors: [{ message: 'Forbidden' }],
    }));
  answerPartly(null);
  await expect(bind('111').bound).rejects.toThrow('Forbidden');
  answerPartly({ ...bound, accessToken: null });
  await expect(bind('111').bound).rejects.toThrow('Forbidden');
  answerPartly({ ...bound, expiresIn: null });
  // The access token is there, so a missing `expiresIn` is accepted even beside an error.
  // `isStored` is false because the two refusals left nothing to reuse.
  expect((await bind('111').bound).isStored).toBe(false);
});
