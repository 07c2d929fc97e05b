/*
 * Runs sendRefund and settleRefunds against the sandbox, on a fake clock, and checks that a
 * receipt is claimed once whatever happens to the answers. A test plans the fate of single calls
 * in plans, and the handler set up before each test uses them up and notes each operation in
 * asked. send and settle act as the app does, while claims and hasDocuments look at what the
 * sandbox has really stored.
 */
import type { Beneficiary } from '@/records/beneficiary';
import { loadSchemas, RefundSchema, update, write } from '@/services/database';
import { getClient } from '@/services/graphql';
import {
  deleteCurrentRefund,
  formatCurrentRefund,
  getCurrentRefund,
  isRefund,
  saveMotive,
  startRefund,
} from '@/services/refund';
import { cancelRequests } from '@/services/session-reset';
import { setItem } from '@/services/storage';
import { withFamily } from '../../../../sandbox/business/beneficiaries';
import { refundsOf } from '../../../../sandbox/business/refunds/data';
import { findAccount, issueTokens } from '../../../../sandbox/services/accounts';
import type { World } from '../../../../sandbox/world';
import { fillRefund } from '../../../../test/fillRefund';
import { type Answer, answerAsSandbox } from '../../../../test/sandbox';
import { inTime, numbersFrom } from '../../../../test/simulation';
import { sendRefund, settleRefunds } from './sendRefund';

const beatriz = { name: 'BEATRIZ', id: '241011', cardNumber: '6371000002410100' };
const lucas = { name: 'LUCAS', id: '241021', cardNumber: '6371000002410201' };
/**
 * Has no dependents, as if the family weren't known yet. Tests that need them add them.
 */
const holder = { profile: { id: beatriz.id }, activeCard: { number: beatriz.cardNumber } };

let world: World;
/**
 * The planned answers for each operation, in their order. When they are used up, the sandbox answers
 * normally.
 */
let plans: { [operation: string]: ((answer: Answer) => Promise<Response>)[] };
let asked: string[];

/**
 * Decides what becomes of one call. Only calling answer lets the sandbox carry it out, so the app
 * may see the same error whether or not the request has arrived.
 */
type Fate = (answer: Answer) => Promise<Response>;
const fail = () => Promise.reject(new TypeError('Failed to fetch'));
const offline: Fate = fail;
/**
 * The sandbox has carried out the request before the connection fails. To the app this looks just
 * like offline.
 */
const lost: Fate = (answer) => answer().then(fail);
/** The connection breaks at once, but the gateway accepts the request half a minute later. */
const late: Fate = (answer) => {
  // This is fake time: the request arrives only when the test's clock has moved on by 30 seconds.
  setTimeout(() => void answer(), 30_000);
  return fail();
};
const fault = async () => new Response('{}', { status: 500 });
/**
 * Never calls answer, so the sandbox doesn't know of the request.
 */
const broken: Fate = fault;
/** The service accepts the request, but the gateway answers with an error. */
const accept = async (answer: Answer, error: object) => {
  await answer();
  return Response.json({ data: null, errors: [error] });
};
const slow: Fate = (answer) => accept(answer, { message: 'Request Timeout', statusCode: 408 });
const unexpected: Fate = (answer) => accept(answer, { message: 'Unexpected error' });
/** A field of the service's answer can't be read. */
const unreadable: Fate = (answer) => {
  // The path leads to a field inside the answer, so the error is about reading the result and not
  // about the request itself.
  const path = ['Refund_requestRefund', 'beneficiary', 'id'];
  return accept(answer, { message: 'Not found', statusCode: 404, path });
};

beforeEach(async () => {
  // The fixed time makes the dates the same in each run. The real nextTick lets work that is
  // queued with it go on while the clock stands still.
  jest.useFakeTimers({ now: new Date('2027-01-04T12:00:00Z'), doNotFake: ['nextTick'] });
  asked = [];
  plans = {};
  world = answerAsSandbox((name, answer) => {
    // Plans are found by the first word of the name.
    const operation = name.split(' ')[0] ?? '';
    asked.push(operation);
    // Takes the next plan out of its list. Without one, the sandbox simply answers.
    return (plans[operation]?.shift() ?? ((answer) => answer()))(answer);
  });
  const person = findAccount(world, 'beatriz.lacerda@example.com');
  // The token must come from the new world, so it's stored after that has been set up.
  if (person) await setItem('token', issueTokens(person).access_token);

  // Each test has new services, which give the same ids again.
  await write((writer) => writer.remove(RefundSchema, {}));
  // The first id is the owner's, the last argument is the person the refund is for. Here they are
  // the same.
  await fillRefund(world, beatriz.id, beatriz);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

async function send() {
  // Reads the request from the database each time, so a second call is another try with what the
  // phone has stored.
  const refund = formatCurrentRefund(await getCurrentRefund());
  if (!isRefund(refund)) throw new Error('There is nothing to send');
  const options = { client: getClient(), beneficiary: holder, onPhase: jest.fn() };
  return inTime(sendRefund(refund, options));
}

/**
 * Looks for the number and the pharmacy together, because the last test adds receipts with the
 * number 12 from another pharmacy.
 */
const claims = () =>
  refundsOf(world).requests.filter(
    ({ receiptNumber, establishment }) => receiptNumber === '12' && establishment.id === '3107',
  );
/**
 * One entry for each claim: [true] means a single claim that has its documents, and a second claim
 * would make the list longer.
 */
const hasDocuments = () => claims().map(({ id }) => refundsOf(world).urls.has(id));

/** Settles what is open, as the list of requests does. Gives how many requests the user is told of. */
async function settle(person: Beneficiary = holder) {
  const onArrived = jest.fn();
  await inTime(settleRefunds(getClient(), person, onArrived));
  return onArrived.mock.calls.length;
}

test.each([
  ['Refund_addDocument', lost, false],
  ['Refund_requestRefund', lost, true],
  ['Refund_requestRefund', late, true],
  ['Refund_requestRefund', slow, true],
  ['Refund_requestRefund', unexpected, true],
  ['Refund_requestRefund', unreadable, true],
  ['Refund_requestRefund', offline, false],
  ['Refund_requestRefund', broken, false],
  ['Refund_registerUrls', lost, false],
] as const)('a receipt is claimed once if %s fails: %p', async (operation, fate, isSent) => {
  plans = { [operation]: [fate] };
  expect((await send()).isSent).toBe(isSent);
  // A try that reports a failure is repeated, which must neither claim twice nor leave the claim
  // without documents.
  if (!isSent) expect(await send()).toEqual({ isSent: true });
  expect(hasDocuments()).toEqual([true]);
});

test('a request that has not arrived can be changed, and the next try goes out at once', async () => {
  plans = { Refund_requestRefund: [broken] };
  expect(await send()).toEqual({ isSent: false });
  expect(await saveMotive({ id: '11', status: 'DONE' })).toBe(true);
  asked = [];
  expect(await send()).toEqual({ isSent: true });
  // The first try has already found out that nothing arrived, so the second needn't look again.
  expect(asked).not.toContain('Refund_refundRequests');
});

test('without the list the end stays open: nothing is changed or sent until it is known', async () => {
  // Three failures for three searches: one in each of the two sends and one in the first settle.
  // The second settle then gets the list and finds the request.
  plans = { Refund_requestRefund: [lost], Refund_refundRequests: [offline, offline, offline] };
  expect(await send()).toEqual({ isSent: false });
  expect(await saveMotive({ id: '11', status: 'DONE' })).toBe(false);
  await expect(send()).rejects.toThrow();
  await expect(settle()).rejects.toThrow();
  expect(await settle()).toBe(1);
  expect(hasDocuments()).toEqual([true]);

  await fillRefund(world, beatriz.id, beatriz);
  // This request never reaches the gateway. A day later, settling tells of nothing, and a new
  // request can be begun and changed.
  plans = { Refund_requestRefund: [offline], Refund_refundRequests: [offline, offline] };
  await send();
  jest.setSystemTime(Date.now() + 24 * 60 * 60_000);
  expect(await settle()).toBe(0);
  await startRefund({ owner: beatriz.id, beneficiary: beatriz });
  expect(await saveMotive({ id: '11', status: 'DONE' })).toBe(true);
});

test("the receipt's request for another person is no earlier try", async () => {
  expect(await send()).toEqual({ isSent: true });
  await fillRefund(world, beatriz.id, lucas);
  // The first claim has the same receipt number and pharmacy. If it were taken for the second one,
  // the first failure would already be reported as sent, and the other person would get nothing.
  plans = { Refund_requestRefund: [offline, offline] };
  expect(await send()).toEqual({ isSent: false });
  expect(await send()).toEqual({ isSent: false });
  expect(await send()).toEqual({ isSent: true });
  expect(claims().map(({ beneficiary }) => beneficiary.id)).toEqual([beatriz.id, lucas.id]);
});

test.each([
  ['slept while it sent, and may have sent when it woke up,', 20],
  ['put its clock back while it sent', -20],
])('a phone that %s looks long enough', async (_, minutes) => {
  const jump: Fate = (answer) => {
    // Moves the date without running timers, so the request still arrives 30 seconds after this
    // jump.
    jest.setSystemTime(Date.now() + minutes * 60_000);
    return late(answer);
  };
  plans = { Refund_requestRefund: [jump] };
  expect(await send()).toEqual({ isSent: true });
  expect(claims()).toHaveLength(1);
});

test('a clock that is put right while the app looks for a request ends the search no earlier', async () => {
  // The jump comes with the first answer of the list. A search that trusted the date would think
  // that 20 minutes had passed and could give up before the late request arrives.
  const jump: Fate = (answer) => {
    jest.setSystemTime(Date.now() + 20 * 60_000);
    return answer();
  };
  plans = { Refund_requestRefund: [late], Refund_refundRequests: [jump] };
  expect(await send()).toEqual({ isSent: true });
  expect(claims()).toHaveLength(1);
});

test('an open request is found after the clock was put back by days', async () => {
  plans = { Refund_requestRefund: [lost], Refund_refundRequests: [offline] };
  await send();
  // The search covers both clocks: sent on 4 January and looked for on 1 January, it asks for 31
  // December to 5 January.
  jest.setSystemTime(Date.now() - 3 * 24 * 60 * 60_000);
  expect(await settle()).toBe(1);
});

test('requests that the phone cannot read count as unknown, not as none', async () => {
  plans = { Refund_requestRefund: [lost], Refund_refundRequests: [offline] };
  await send();
  // Only the next reading fails. If it counted as "no open requests", settle would give 0 and the
  // arrived request would go unnoticed.
  jest.spyOn(await loadSchemas(), 'find').mockRejectedValueOnce(new Error('locked'));
  await expect(settle()).rejects.toThrow();
  expect(await settle()).toBe(1);
});

test('a request that the phone cannot note is not sent', async () => {
  jest.spyOn(await loadSchemas(), 'write').mockRejectedValue(new Error('disk full'));
  expect(await send()).toEqual({ isSent: false });
  // The sending stops before the request itself. Had it gone out without a note, nobody could look
  // for it after a lost answer.
  expect(asked.at(-1)).toBe('Refund_addDocument');
});

test('a refused request can be changed at once', async () => {
  // The sandbox refuses this motive. Such an answer is certain, so no search follows and the
  // request isn't locked.
  await saveMotive({ id: 'unknown', status: 'DONE' });
  expect(await send()).toEqual({ isSent: false });
  expect(asked).not.toContain('Refund_refundRequests');
  expect(await saveMotive({ id: '13', status: 'DONE' })).toBe(true);
  expect(await send()).toEqual({ isSent: true });
});

test('an accepted request is told once, and gets its documents as soon as that works', async () => {
  // The claim is accepted, but its documents fail twice: in the first sending and once more while
  // it's being settled.
  plans = { Refund_registerUrls: [offline, offline] };
  expect((await send()).isSent).toBe(false);
  expect(
    await settle({ profile: { id: lucas.id }, activeCard: { number: lucas.cardNumber } }),
  ).toBe(0);
  // The app is ended before the user can read it.
  const end = () => {
    throw new Error('ended');
  };
  await expect(settleRefunds(getClient(), holder, end)).rejects.toThrow('ended');
  expect(await settle()).toBe(1);
  // The user is told although the documents are still missing. The two are finished independently.
  expect(hasDocuments()).toEqual([false]);
  await startRefund({ owner: beatriz.id, beneficiary: beatriz });
  // The empty motive shows that a new request has begun and that the accepted one isn't reopened.
  expect(formatCurrentRefund(await getCurrentRefund()).motive).toEqual({});
  expect(await settle()).toBe(0);
  expect(hasDocuments()).toEqual([true]);
  asked = [];
  expect(await settle()).toBe(0);
  // Once the user has been told and the documents are there, settling asks the gateway nothing.
  expect(asked).toEqual([]);
});

test('after a new card, the documents go out with its number, once the family is known', async () => {
  await fillRefund(world, beatriz.id, lucas);
  // The claim arrives, but the phone doesn't learn of it, so the documents have to wait until it
  // is settled.
  plans = { Refund_requestRefund: [lost], Refund_refundRequests: [offline] };
  await send();
  const family = findAccount(world, 'beatriz.lacerda@example.com')?.profiles.flatMap(withFamily);
  const member = family?.find(({ profile }) => profile.id === lucas.id);
  if (!member) throw new Error('Lucas is missing');
  // Changes the card in the sandbox only. The phone's request still has the old number.
  member.activeCard = { number: '6371000002410292' };

  expect(await settle()).toBe(1);
  // The holder's data name no dependents here, so the new number is unknown and the documents
  // don't go out yet.
  expect(hasDocuments()).toEqual([false]);
  const { profile, activeCard } = member;
  // The null stands for a gap in the family's list, which must not hide the person after it.
  await settle({ ...holder, dependents: [null, { profile, activeCard }] });
  expect(hasDocuments()).toEqual([true]);
});

test.each(['CREATING', 'ACCEPTED'])(
  'an accepted request that an earlier version left as %s still gets its documents',
  async (status) => {
    plans = { Refund_registerUrls: [offline] };
    await send();
    const { uuid = '' } = (await getCurrentRefund()) ?? {};
    // Takes away the owner and the sending time, so settling must manage with the little that is
    // left.
    await update(RefundSchema, uuid, { status, owner: null, requestTimestamp: null });
    // A request in the state CREATING can't be changed, since its end is open. ACCEPTED allows it.
    expect(await saveMotive({ id: '13', status: 'DONE' })).toBe(status !== 'CREATING');

    await startRefund({ owner: beatriz.id, beneficiary: beatriz });
    await settle();
    expect(hasDocuments()).toEqual([true]);
  },
);

test('nothing more is looked up or told for whoever signs out', async () => {
  const leave: Fate = async (answer) => {
    // The session ends while the call is under way, and the sandbox still answers.
    cancelRequests();
    return answer();
  };
  plans = { Refund_requestRefund: [leave] };
  asked = [];
  expect(await send()).toEqual({ isSent: false });
  expect(asked.at(-1)).toBe('Refund_requestRefund');

  // Makes the next settle bind the session first. The sign-out then comes during the binding, and
  // the list must not be asked for afterwards.
  await setItem('refundBindedToken', '');
  asked = [];
  plans = { Refund_bindCurrentTokenToCard: [leave] };
  await expect(settle()).rejects.toThrow();
  expect(asked).toEqual(['Refund_bindCurrentTokenToCard']);
});

test('the search for a request ends with the session, and goes on in the next one', async () => {
  const leaveSoon: Fate = (answer) => {
    // Ends the session one second after the first look at the list, well before the late request
    // arrives. No second look may follow, but the next settle still finds the request.
    setTimeout(cancelRequests, 1_000);
    return answer();
  };
  plans = { Refund_requestRefund: [late], Refund_refundRequests: [leaveSoon] };
  expect(await send()).toEqual({ isSent: false });
  expect(asked.filter((operation) => operation === 'Refund_refundRequests')).toHaveLength(1);
  expect(await settle()).toBe(1);
});

test('in any order of failures, a receipt is claimed once by people who try until they are told', async () => {
  const { requests } = refundsOf(world);
  // A request for the same owner from another pharmacy, used as the pattern for misleading entries
  // in the list.
  const [other] = requests.filter(({ owner, establishment }) => {
    return owner === '41720586390' && establishment.id !== '3107';
  });
  if (!other) throw new Error('Beatriz has asked for no other refund');
  for (let seed = 1; seed <= 30; seed += 1) {
    const next = numbersFrom(seed);
    // Turns the next number into a choice: 0.5 with three values gives the index 1.
    const pick = <One>(...ones: [One, ...One[]]) =>
      ones[Math.floor(next() * ones.length)] ?? ones[0];
    /** In the list, a field of one of the last requests has failed, or a whole request. */
    const incomplete: Fate = async (answer) => {
      const { data } = await (await answer()).json();
      const list = data?.Refund_refundRequests ?? [];
      // Counts from the end, where the newest requests are: with 8 entries and a pick of 2, the
      // entry at index 6 is damaged.
      const at = list.length - pick(1, 2, 3);
      const field = pick('id', 'receiptNumber', 'establishment', 'requestTimestamp', null);
      // If the picked field is null, the whole entry becomes null. The error sent along marks such
      // gaps as failures.
      list[at] = field && { ...list[at], [field]: null };
      return Response.json({ data, errors: [{ message: 'Not found' }] });
    };
    // Plans four calls. Without more fates, about half of them fail. For the list there are two
    // more, so about a quarter is normal, a quarter fails and half is incomplete. After the four,
    // the sandbox answers normally, so the tries come to an end.
    const fates = (...more: Fate[]) =>
      [1, 2, 3, 4].map(() =>
        pick(
          (answer) => answer(),
          pick(lost, late, offline, broken, (answer) => answer().then(fault)),
          ...more,
        ),
      );

    // All rounds share one world and its claims add up, so the difference is compared at the end.
    const before = claims().length;
    // Another phone sends a receipt of another pharmacy with the same number.
    const requestTimestamp = new Date().toISOString();
    // Has the same number and the present time, so only the pharmacy tells it from the request
    // being looked for.
    requests.push({ ...other, id: `other-${seed}`, receiptNumber: '12', requestTimestamp });
    await fillRefund(world, beatriz.id, beatriz);
    plans = {
      Refund_addDocument: fates(),
      Refund_requestRefund: fates(),
      Refund_refundRequests: fates(incomplete, incomplete),
      Refund_registerUrls: fates(),
    };

    let isTold = false;
    while (!isTold) {
      isTold = (await send().catch(() => ({ isSent: false }))).isSent;
      // If a minute has gone by, the app looks into the list only once.
      if (next() < 0.5) await jest.advanceTimersByTimeAsync(60_000);
      // Some people try again at once, others go back to the list, or fill in everything anew.
      const way = next();
      // Below 0.4 the same request is sent again. From 0.4 to 0.7 it's deleted and, if none has
      // arrived, filled in anew. Above that, the user only looks at the list before the next try.
      if (isTold || way < 0.4) continue;
      if (way < 0.7) await deleteCurrentRefund();
      let told = await settle().catch(() => undefined);
      // A failed settle says nothing about the request. Going on after it could claim the receipt
      // twice, so it's repeated until there is an answer.
      while (told === undefined) told = await settle().catch(() => undefined);
      isTold = told > 0;
      if (!isTold && way < 0.7) await fillRefund(world, beatriz.id, beatriz);
    }
    // Without plans all calls succeed, so this settle can finish what is still open.
    plans = {};
    await settle();
    // Requests that arrive late count, too.
    await jest.advanceTimersByTimeAsync(60_000);
    // The seed is part of the comparison, so that a failure names the round it happened in.
    expect([seed, claims().length - before]).toEqual([seed, 1]);
  }
});
