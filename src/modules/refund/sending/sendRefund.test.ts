import { RefundSchema, update, withDatabase } from '@/services/database';
import { getClient } from '@/services/graphql';
import {
  beginTry,
  formatCurrentRefund,
  getCurrentRefund,
  getUnsettledRefunds,
  isRefund,
  saveMotive,
  startRefund,
} from '@/services/refund';
import { cancelRequests } from '@/services/session-reset';
import { setItem } from '@/services/storage';
import { refundsOf } from '../../../../sandbox/business/refunds/data';
import { findAccount, issueTokens } from '../../../../sandbox/services/accounts';
import type { World } from '../../../../sandbox/world';
import { fillRefund } from '../../../../test/fillRefund';
import { type Answer, answerAsSandbox } from '../../../../test/sandbox';
import { completeRefunds, sendRefund } from './sendRefund';

const beatriz = { name: 'BEATRIZ', id: '241011', cardNumber: '6371000002410100' };
const lucas = { name: 'LUCAS', id: '241021', cardNumber: '6371000002410201' };
const holder = { profile: { id: beatriz.id }, activeCard: { number: beatriz.cardNumber } };

let world: World;
/** What happens to the next request of this operation. Then the others are answered normally. */
let plan: { operation: string; answer: (answer: Answer) => Promise<Response> } | undefined;
let asked: string[];

const offline = () => Promise.reject(new TypeError('Failed to fetch'));

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2027-01-04T12:00:00Z'), doNotFake: ['nextTick'] });
  asked = [];
  plan = undefined;
  world = answerAsSandbox((name, answer) => {
    const operation = name.split(' ')[0] ?? '';
    asked.push(operation);
    if (plan?.operation !== operation) return answer();
    const { answer: planned } = plan;
    plan = undefined;
    return planned(answer);
  });
  const person = findAccount(world, 'beatriz.lacerda@example.com');
  if (person) await setItem('token', issueTokens(person).access_token);

  // Each test has new services, which give the same ids again.
  await withDatabase((database) => database.write((writer) => writer.remove(RefundSchema, {})));
  await fillRefund(world, beatriz.id, beatriz);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

async function send() {
  const refund = formatCurrentRefund(await getCurrentRefund());
  if (!isRefund(refund)) throw new Error('There is nothing to send');
  const options = {
    client: getClient(),
    cardNumber: beatriz.cardNumber,
    onRegistered: jest.fn(),
  };
  return inTime(sendRefund(refund, options));
}

/** Lets time pass until the work has ended. */
async function inTime<Result>(work: Promise<Result>) {
  let isOver = false;
  const end = () => {
    isOver = true;
  };
  work.then(end, end);
  while (!isOver) await jest.advanceTimersByTimeAsync(100);
  return work;
}

const claims = () =>
  refundsOf(world).requests.filter(({ receiptNumber }) => receiptNumber === '12');
const hasDocuments = () => claims().map(({ id }) => refundsOf(world).urls.has(id));

test.each(['Refund_addDocument', 'Refund_requestRefund', 'Refund_registerUrls'])(
  'a receipt is claimed once, although the answer to %s gets lost',
  async (operation) => {
    plan = { operation, answer: (answer) => answer().then(offline) };
    expect((await send()).isSent).toBe(false);
    expect(await send()).toEqual({ isSent: true });
    expect(hasDocuments()).toEqual([true]);
  },
);

test('a request on which the gateway still works is waited for', async () => {
  // The connection breaks at once, but the gateway accepts the request half a minute later.
  const accept = (answer: Answer) => {
    setTimeout(() => void answer(), 30_000);
    return offline();
  };
  plan = { operation: 'Refund_requestRefund', answer: accept };
  expect(await send()).toEqual({ isSent: false });
  expect(await send()).toEqual({ isSent: true });
  expect(hasDocuments()).toEqual([true]);
});

test('without the list nothing is sent, and without the request in it, it is sent again', async () => {
  plan = { operation: 'Refund_requestRefund', answer: offline };
  expect(await send()).toEqual({ isSent: false });
  plan = { operation: 'Refund_refundRequests', answer: offline };
  await expect(send()).rejects.toThrow();
  expect(claims()).toEqual([]);
  expect(await send()).toEqual({ isSent: true });
  expect(hasDocuments()).toEqual([true]);
});

test("the receipt's request for another person is no earlier try", async () => {
  expect(await send()).toEqual({ isSent: true });
  await fillRefund(world, beatriz.id, lucas);
  plan = { operation: 'Refund_requestRefund', answer: offline };
  expect(await send()).toEqual({ isSent: false });
  expect(await send()).toEqual({ isSent: true });
  expect(claims().map(({ beneficiary }) => beneficiary.id)).toEqual([beatriz.id, lucas.id]);
});

test('a request that was given up and sent anew leaves the new one its documents', async () => {
  plan = { operation: 'Refund_requestRefund', answer: offline };
  expect(await send()).toEqual({ isSent: false });
  await fillRefund(world, beatriz.id, beatriz);
  expect(await send()).toEqual({ isSent: true });

  asked = [];
  jest.setSystemTime(Date.now() + 2 * 60_000);
  await inTime(completeRefunds(getClient(), holder));
  expect(asked).toEqual(['Refund_refundRequests']);
  expect(await getUnsettledRefunds(beatriz.id)).toEqual([]);
});

test('a refused request can be changed', async () => {
  await saveMotive({ id: 'unknown', status: 'DONE' });
  expect(await send()).toEqual({ isSent: false });
  expect(await saveMotive({ id: '13', status: 'DONE' })).toBe(true);
  expect(await send()).toEqual({ isSent: true });
});

test('if the app was ended, the same profile completes the request later, and a new one can begin', async () => {
  plan = { operation: 'Refund_requestRefund', answer: (answer) => answer().then(offline) };
  await send();
  const other = { profile: { id: lucas.id }, activeCard: { number: lucas.cardNumber } };
  await inTime(completeRefunds(getClient(), other));
  expect(hasDocuments()).toEqual([false]);
  await inTime(completeRefunds(getClient(), holder));
  expect(hasDocuments()).toEqual([true]);

  asked = [];
  await inTime(completeRefunds(getClient(), holder));
  expect(asked).toEqual([]);
  await startRefund({ owner: beatriz.id, beneficiary: beatriz });
  expect(formatCurrentRefund(await getCurrentRefund()).motive).toEqual({});
});

test.each(['CREATING', 'ACCEPTED'])(
  'an accepted request that an earlier version left as %s still gets its documents',
  async (status) => {
    plan = { operation: 'Refund_registerUrls', answer: offline };
    await send();
    const { uuid = '' } = (await getCurrentRefund()) ?? {};
    await update(RefundSchema, uuid, { status, owner: null, requestTimestamp: null });
    expect(await saveMotive({ id: '13', status: 'DONE' })).toBe(status !== 'CREATING');

    await startRefund({ owner: beatriz.id, beneficiary: beatriz });
    await inTime(completeRefunds(getClient(), holder));
    expect(hasDocuments()).toEqual([true]);
  },
);

test('nothing more is told for whoever signs out while the session is being bound', async () => {
  await beginTry((await getCurrentRefund())?.uuid ?? '');
  await setItem('refundBindedToken', '');
  asked = [];
  const leave = async (answer: Answer) => {
    cancelRequests();
    return answer();
  };
  plan = { operation: 'Refund_bindCurrentTokenToCard', answer: leave };
  await expect(inTime(completeRefunds(getClient(), holder))).rejects.toThrow();
  expect(asked).toEqual(['Refund_bindCurrentTokenToCard']);
});
