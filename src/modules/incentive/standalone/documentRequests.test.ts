/*
 * Checks first how an entry of the statement is matched to a sent request, and then the whole way
 * of sending against the sandbox services. The second part puts a switchable fate between the app
 * and the sandbox, so that requests and statements can get lost, come late or fail. What has
 * really arrived is read from the sandbox's log and not from what the app was told. The `world`
 * and both fates are set anew before each test, and time is simulated throughout.
 */
import { keyValueStore } from '@/platform/key-value-store';
import type { AccountStatement } from '@/records/wallet';
import { getClient } from '@/services/graphql';
import { getItem, setItem } from '@/services/storage';
import { findAccount, issueTokens } from '../../../../sandbox/services/accounts';
import type { World } from '../../../../sandbox/world';
import { type Answer, answerAsSandbox } from '../../../../test/sandbox';
import { inTime, numbersFrom } from '../../../../test/simulation';
import { documentRequests, isRequest } from './documentRequests';

/**
 * `today` lies one minute before this moment and `longAgo` 15 days before it.
 */
const now = Date.parse('2027-01-04T12:00:00Z');
const today = '2027-01-04T11:59:00Z';
const longAgo = '2026-12-20T12:00:00Z';

const entry: AccountStatement = {
  merchantName: 'FARMACIA SAO JOAO',
  incentiveStatus: 'in_analysis',
  incentiveFriendlyId: '91',
  incentiveDate: today,
};
const noNumber = { ...entry, incentiveFriendlyId: null };
/**
 * An entry with no number, status or date of an incentive, as a plain purchase has.
 */
const purchase = { ...noNumber, incentiveStatus: null, incentiveDate: null };

// `earlierIds` are the numbers listed before the request was sent, and null stands for an entry
// that had none. The entry has number 91: with ['90'] it is new and matches, with ['91'] it was
// there before. With [null] the old entry may have got its number since, so the date decides:
// today gives true, long ago gives false, and no date gives undefined.
test.each<[boolean | undefined, string, AccountStatement | null, (string | null)[]]>([
  [true, 'with other accents and capitals', entry, ['90']],
  [true, 'with a date of another clock', { ...entry, incentiveDate: longAgo }, ['90']],
  [true, 'of today, if an earlier one had no number', entry, [null]],
  [false, 'of another shop', { ...entry, merchantName: 'Drogaria Vida Boa' }, ['90']],
  [false, 'that was there before', entry, ['91']],
  [false, 'of a purchase', { ...purchase, transactionDate: today, transactionValue: 10 }, ['90']],
  [false, 'of long ago without a number', { ...noNumber, incentiveDate: longAgo }, ['90']],
  [false, 'of long ago that had no number', { ...entry, incentiveDate: longAgo }, [null]],
  [undefined, 'that could not be read', null, ['90']],
  [undefined, 'without its shop', { ...entry, merchantName: null }, ['90']],
  [undefined, 'without its number', noNumber, ['90']],
  [undefined, 'without its date that had no number', { ...entry, incentiveDate: null }, [null]],
])('%s: the request is an entry %s', (expected, _, listed, earlierIds) => {
  // The blank, the accents and the small letters differ from the listed "FARMACIA SAO JOAO" on
  // purpose.
  const sent = { receipt: '', merchantName: ' Farmácia São João', earlierIds };
  expect(isRequest(listed, sent, now)).toBe(expected);
});

describe('with the services', () => {
  // What becomes of a call. Running `answer` lets the sandbox handle it, so a fate that doesn't
  // run it keeps the call from arriving.
  type Fate = (answer: Answer) => Promise<Response>;
  const normally: Fate = (answer) => answer();
  const offline: Fate = () => Promise.reject(new TypeError('Failed to fetch'));
  // The sandbox handles the call before the error is raised, so the request has arrived although
  // the phone sees a failure.
  const lost: Fate = (answer) => answer().then(() => offline(answer));

  let world: World;
  let request: Fate;
  let statement: Fate;

  beforeEach(async () => {
    // `nextTick` stays real, so code of Node that waits for it goes on without the simulated
    // clock.
    jest.useFakeTimers({ now, doNotFake: ['nextTick'] });
    localStorage.clear();
    request = normally;
    statement = normally;
    // The fates are looked up at each call, so a test can switch them at any time, even during a
    // request.
    world = answerAsSandbox((name, answer) =>
      (name.startsWith('VornaWallet_requestIncentive') ? request : statement)(answer),
    );
    const person = findAccount(world, 'ana.moreira@example.com');
    if (person) await setItem('token', issueTokens(person).access_token);
  });
  afterEach(() => {
    jest.restoreAllMocks();
    jest.useRealTimers();
  });

  // Made anew for each call, so the object itself carries nothing from one attempt to the next.
  // What has to survive must come from the storage, as after a restart of the app.
  const requestsOf = (beneficiaryId: string) =>
    documentRequests(getClient(), { beneficiaryId, balanceId: 'balance-1-4' });

  /** Sends a request with these pictures of the documents. */
  function send(beneficiaryId: string, merchantName: string, pictures = 'pictures') {
    // Other pictures give another address, as when a person fills in the form again.
    const path = `/${pictures}.png`;
    world.files.set(path, { type: 'image/png', content: Buffer.from('') });
    const url = `${world.origin}/storage${encodeURIComponent(path)}`;
    const documents = { prescriptionUrls: [url], receiptUrl: url, merchantName };
    return inTime(requestsOf(beneficiaryId).send(documents));
  }

  /** The shops of the requests that have arrived, as the person has typed them. */
  const arrived = () =>
    world.log.entries
      .filter(({ operation }) => operation === 'VornaWallet_requestIncentive')
      .map(({ variables }) => Object(variables).merchantName);

  test('the phone keeps no address of a receipt, also none of an earlier version', async () => {
    const shop = 'Drogaria Boa Vida';
    const note = { receiptUrl: 'https://receipt', merchantName: shop, earlierIds: [], sentAt: now };
    await setItem('incentive_open_request', JSON.stringify({ 'documents 1': note }));
    // The note is read in spite of its extra field, and the outcome is the earlier request, not
    // the one for the new shop.
    expect(await send('1', 'Farmácia da Esquina')).toMatchObject({ merchantName: shop });

    // The statement fails only from the moment the request is made. The reads before it still
    // work, but afterwards nobody can find out whether it has arrived, so `send` must fail and
    // keep its note.
    request = (answer) => {
      statement = offline;
      return lost(answer);
    };
    await expect(send('2', shop)).rejects.toThrow();
    const kept = await getItem('incentive_open_request');
    // Shows that a note is really there. Without this, the next check would pass on an empty
    // entry.
    expect(kept).toContain('documents 2');
    expect(kept).not.toMatch(/https|pictures/);
  });

  test('in any order of failures, two purchases of one shop and day are each claimed once', async () => {
    let next = numbersFrom(1);
    const { getItem: read, setItem: write } = keyValueStore;
    const mayFail = () => {
      if (next() < 0.1) throw new Error('locked');
    };
    jest.spyOn(keyValueStore, 'getItem').mockImplementation(async (key) => {
      // Reading the token never fails, so the errors hit the steps of the request and not the
      // sign-in.
      if (key !== 'token') mayFail();
      return read(key);
    });
    jest.spyOn(keyValueStore, 'setItem').mockImplementation(async (key, value) => {
      mayFail();
      return write(key, value);
    });

    // The phone sees the failure at once, but the request arrives up to 30 seconds later, perhaps
    // after the next attempt has begun.
    const late: Fate = (answer) => {
      setTimeout(() => void answer(), 30_000 * next());
      return offline(answer);
    };
    // `normally` stands here twice, so about two requests in five get their answer.
    const fates = [lost, late, offline, normally, normally];
    request = (answer) => (fates[Math.floor(next() * fates.length)] ?? normally)(answer);
    /** Lets some fields fail, and sometimes a whole entry. */
    statement = async (answer) => {
      if (next() < 0.2) return offline(answer);
      const { data } = await (await answer()).json();
      const entries = data.VornaWallet_accountStatements;
      // An old request that can never be read.
      const broken = entries.findIndex((one: AccountStatement) => one.incentiveStatus === 'error');
      // Done before the draw below, so this entry is missing even from a statement that has no
      // other failure.
      if (broken >= 0) entries[broken] = null;
      if (next() < 0.4) return Response.json({ data });
      // Follows GraphQL, where a field that failed is null and the errors come beside the data
      // that could be read.
      for (const one of entries) for (const name in one) if (next() < 0.25) one[name] = null;
      if (next() < 0.2) entries[Math.floor(next() * entries.length)] = null;
      return Response.json({ data, errors: [{ message: 'Internal server error' }] });
    };

    const { statements = [] } = findAccount(world, 'ana.moreira@example.com')?.wallet ?? {};
    // Copies the list but not its entries, so the number that is cleared below stays missing in
    // every run.
    const before = [...statements];
    // The number of this old request never comes.
    const old = before.find(({ incentiveStatus }) => incentiveStatus === 'in_analysis');
    if (old) old.incentiveFriendlyId = null;
    // The gateway takes both for the same shop, but the test can tell them apart.
    const shops = ['Drogaria Boa Vida', 'DROGARIA BOA VIDA'];

    for (let seed = 1; seed <= 20; seed += 1) {
      next = numbersFrom(seed);
      // Each run starts at the same moment, because the previous one has moved the clock on.
      jest.setSystemTime(now);
      world.log.clear();
      // Refills the array in place. The sandbox holds this very array, so a new one would not
      // reach it.
      statements.splice(0, Infinity, ...before);
      const told = new Set<string>();
      let pictures = 0;
      // The limit ends a run that would otherwise repeat its failures for ever.
      for (let tries = 0; told.size < shops.length && tries < 1000; tries += 1) {
        // Some people go on with the other purchase. Others fill in the form anew, with new pictures.
        const open = shops.filter((shop) => !told.has(shop));
        // Takes the first open shop in about four of five attempts and the last one otherwise.
        // Once a single shop is left, both are the same.
        const shop = open.at(next() < 0.8 ? 0 : -1) ?? '';
        if (next() < 0.3) pictures += 1;
        const outcome = await send(`${seed}`, shop, `${shop} ${pictures}`).catch(() => false);
        // Only true means that this request was sent. An object describes an earlier request
        // instead, and false leaves the shop open for another attempt.
        if (outcome === true) told.add(shop);
        // The phone may end the app before the user has read this.
        if (typeof outcome === 'object' && next() < 0.8) {
          told.add(outcome.merchantName);
          // Ends the earlier request once the user knows of it, so the next `send` can go on to
          // the new one. If the draw skips this, its details are expected again.
          await requestsOf(`${seed}`).end();
        }
      }
      // Late requests count, too.
      await jest.advanceTimersByTimeAsync(60_000);
      // Both lists are sorted because the order of arrival is free. A shop claimed twice or not at
      // all makes them differ, and the seed names the run that failed.
      expect([seed, ...arrived().sort()]).toEqual([seed, ...shops.toSorted()]);
    }
  });
});
