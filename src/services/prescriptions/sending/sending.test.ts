/*
 * Runs whole sendings against a simulated gateway, the test database and the simulated device, and
 * checks both what was asked of the service and what the records say afterwards. `answer` plays
 * the service: it keeps registrations in `registered`, logs requests in `asked`, and fails as the
 * flags below tell it. These variables are shared by all tests, so `startAnew` must reset them
 * before each one. Most tests send twice, because the rules about lost answers and late bindings
 * only show in the second run.
 */
import { cloudStorage } from '@/platform/cloud-storage';
import { browserFiles } from '@/platform/files/browserFiles';
import { simulatedDevice } from '@/platform/simulated-device';
import type { CurrentSale } from '@/records/purchase';
import { loadSchemas, PictureOwnerSchema, PrescriptionSchema } from '@/services/database';
import { resetSession } from '@/services/session-reset';
import { answerOperations, type SentOperation } from '../../../../test/gateway';
import { turns } from '../../../../test/turns';
import { findWaiting } from '../lists';
import { PrescriptionStore } from '../PrescriptionStore';
import type { Sender } from './sendItem';
import { sending } from './sending';

const cpf = '52998224725';
const owner = { cpf, profileId: '1', otherCards: [] };
const sale: CurrentSale = {
  cardNumber: '222',
  purchaseCode: '90012',
  sequenceCode: '7',
  purchaseDate: '2027-01-05T18:30:00.000Z',
};
/**
 * The cards differ on purpose: 111 names the file, 222 receives pictures without a card of their
 * own, and 333 is reached only through the family's list.
 */
const sender = { ...owner, ownCard: '111', cardNumber: '222', familyCards: ['111', '222', '333'] };

/** The requests that the gateway got, in short. */
let asked: string[];
/**
 * Gets the short form of a request, such as `bind 41,42`, and decides whether it is answered with
 * an error.
 */
let refuses: (request: string) => boolean;
/** Whether the service registers a picture although its answer is an error. */
let losesAnswers: boolean;
/**
 * What the service has stored. It outlives a failed answer, which is how a test can tell a lost
 * answer from a lost registration.
 */
let registered: { id: string; storage: string | null; cardNumber: string; uploadedAt?: string }[];
let canList: boolean;
/** The fields of listed prescriptions that fail; null if each prescription fails as a whole. */
let failing: object | null;
/**
 * Whether a list comes with an error entry. With one, a missing `storage` may be a failed field;
 * without one, it means that there is no file.
 */
let hasListErrors: boolean;

/**
 * Lists are answered before anything is logged, so `asked` holds only registrations and bindings.
 */
const answer = async ({ query, variables }: SentOperation) => {
  if (query.includes('prescriptionsByCard')) {
    if (!canList) return { errors: [{ message: 'Não foi possível' }] };
    const sent = registered.filter(({ cardNumber }) => cardNumber === variables.cardNumber);
    return {
      data: { Prescription_prescriptionsByCard: sent.map(listed) },
      ...(hasListErrors && {
        errors: [
          { message: 'Não foi possível', path: ['Prescription_prescriptionsByCard', 0, 'file'] },
        ],
      }),
    };
  }
  const isBinding = query.includes('bindPrescription');
  const request = isBinding
    ? `bind ${variables.prescriptionsIDs}`
    : `add ${String(variables.url).split('_').at(-2)}`;
  // Logged before the refusal, so that refused requests count as asked, too.
  asked.push(request);
  const refusal = { errors: [{ message: 'Não foi possível' }] };
  // With `losesAnswers`, a refused registration goes on to be stored, and only the answer at the
  // end is an error.
  if (refuses(request) && !losesAnswers) return refusal;
  if (isBinding) return { data: { Prescription_bindPrescription: true } };
  const name = String(variables.url).split('/').at(-1);
  // The first prescription of a test gets id 41 and the next one 42, which is what the expected
  // bindings rely on. The query in `storage` is what the last test looks for in the events.
  const prescription = {
    id: String(41 + registered.length),
    storage: `https://files.example/receita-api/${name}?secret`,
  };
  const { cardNumber } = variables.uploadInfo as typeof sender;
  registered.push({ ...prescription, cardNumber });
  return refuses(request) ? refusal : { data: { Prescription_addPrescription: prescription } };
};

/** A prescription in the form in which the service lists it. */
const listed = (prescription: (typeof registered)[number]) =>
  failing && {
    uploadedAt: null,
    deletedAt: null,
    expiresAt: null,
    source: null,
    file: null,
    name: null,
    identity: cpf,
    ...prescription,
    ...failing,
  };

/**
 * The pictures are approved unless told otherwise, as `filterPrescriptionsNotSent` lets no others
 * through.
 */
async function save(of: CurrentSale | null, statusValidationAI = true) {
  const picture = browserFiles.toAddress(new Blob(['content']), 'a.jpeg');
  await new PrescriptionStore().saveNewPicture(picture, of, { statusValidationAI }, owner);
  // Nobody takes two pictures in the same millisecond, after which they are named.
  await new Promise((resolve) => setTimeout(resolve, 2));
}
const shipment = async (of: CurrentSale | null, by: Sender = sender) => {
  const session = sending.session();
  return { records: await findWaiting(owner, of), sale: of, sender: by, session };
};
/**
 * Gives undefined instead of an outcome if `start` returns null.
 */
const send = async (of: CurrentSale | null, by: Sender = sender) =>
  sending.start(await shipment(of, by))?.outcome;
const kept = async () =>
  (await new PrescriptionStore().find()).map(({ status, remoteId, purchaseCode }) => ({
    status,
    remoteId,
    purchaseCode,
  }));

/**
 * Also called within the test that kills the app, which needs a fresh state for each round.
 */
async function startAnew() {
  localStorage.clear();
  simulatedDevice.reports.length = 0;
  asked = [];
  losesAnswers = false;
  canList = true;
  failing = {};
  hasListErrors = true;
  registered = [];
  refuses = () => false;
  answerOperations(answer);
  const database = await loadSchemas();
  await database.write(async (writer) => {
    await writer.remove(PrescriptionSchema, {});
    await writer.remove(PictureOwnerSchema, {});
  });
}

beforeEach(startAnew);
afterEach(() => jest.restoreAllMocks());

const sentFor = (remoteId: number, purchaseCode: string | null = '90012') => ({
  status: 'UPLOAD_SUCCESS',
  remoteId,
  purchaseCode,
});
/**
 * `UPLOAD_ERROR` covers two states: with a `remoteId` the picture is registered and only has to be
 * bound, with null it still has to be sent.
 */
const waiting = (remoteId: number | null, purchaseCode: string | null = '90012') => ({
  status: 'UPLOAD_ERROR',
  remoteId,
  purchaseCode,
});
const register = expect.stringMatching(/^add /);

// Each case runs twice: `first` with the given refusals, `again` with none. An outcome lists sent,
// failed and unbound, so `[0, 0, 2]` means two registered pictures whose binding failed. In the
// second run such pictures are bound one by one, as `bind 41` and `bind 42`, so that one bad id
// can't hold up the other.
test.each([
  {
    name: 'a purchase gets its pictures bound',
    pictures: [sale, sale],
    first: { asked: [register, register, 'bind 41,42'], outcome: [2, 0, 0] },
    kept: [sentFor(42), sentFor(41)],
    again: { asked: [], outcome: [0, 0, 0] },
  },
  {
    name: 'without a purchase nothing is bound',
    of: null,
    pictures: [null],
    first: { asked: [register], outcome: [1, 0, 0] },
    kept: [sentFor(41, null)],
    again: { asked: [], outcome: [0, 0, 0] },
  },
  {
    name: "a purchase's picture that was sent without it is bound later without another upload",
    of: null,
    pictures: [sale],
    first: { asked: [register], outcome: [1, 0, 0] },
    kept: [waiting(41)],
    again: { of: sale, asked: ['bind 41'], outcome: [1, 0, 0] },
  },
  {
    name: 'what a failed registration left is sent again',
    pictures: [sale],
    refuses: (request: string) => request.startsWith('add'),
    first: { asked: [register], outcome: [0, 1, 0] },
    kept: [waiting(null)],
    again: { asked: [register, 'bind 41'], outcome: [1, 0, 0] },
  },
  {
    name: 'what a failed binding left is bound without another upload',
    pictures: [sale, sale],
    refuses: (request: string) => request.startsWith('bind'),
    first: { asked: [register, register, 'bind 41,42'], outcome: [0, 0, 2] },
    kept: [waiting(42), waiting(41)],
    again: { asked: ['bind 41', 'bind 42'], outcome: [2, 0, 0] },
  },
  {
    name: 'refused pictures are not sent, nor those of another purchase',
    pictures: [{ ...sale, sequenceCode: '8' }],
    refused: true,
    first: { asked: [], outcome: [0, 0, 0] },
    kept: [
      { status: 'TO_SEND', remoteId: null, purchaseCode: '90012' },
      { status: 'TO_SEND', remoteId: null, purchaseCode: '90012' },
    ],
    again: { asked: [], outcome: [0, 0, 0] },
  },
])('$name', async ({ of = sale, pictures, refused, first, again, ...expected }) => {
  for (const picture of pictures) await save(picture);
  if (refused) await save(sale, false);
  refuses = expected.refuses ?? refuses;
  const outcomeOf = async (shipped: CurrentSale | null) => {
    const { sent, failed, unbound } = (await send(shipped)) ?? {};
    return [sent, failed, unbound];
  };

  expect(await outcomeOf(of)).toEqual(first.outcome);
  expect(asked).toEqual(first.asked);
  // The order of the records is left open here; the requests above are compared in order.
  expect(await kept()).toEqual(expect.arrayContaining(expected.kept));

  asked = [];
  refuses = () => false;
  expect(await outcomeOf(again.of ?? of)).toEqual(again.outcome);
  expect(asked).toEqual(again.asked);
});

// The first run registers the picture but sees an error. Each later run must then find it by its
// file name, which stays the same when the card in front of it or the chosen card changes.
test.each([
  ['', sender],
  [', also when the card has been replaced since', { ...sender, ownCard: '999' }],
  [', also when it is sent for somebody else then', { ...sender, cardNumber: '333' }],
])('a registration whose answer got lost is not repeated%s', async (_, next) => {
  await save(sale);
  refuses = () => true;
  losesAnswers = true;
  expect(await send(sale)).toMatchObject({ failed: 1 });
  refuses = () => false;
  canList = false;
  expect(await send(sale, next)).toMatchObject({ failed: 1 });
  canList = true;
  // Three ways in which the list leaves it open whether the picture is registered: no address, no
  // id, or no prescription at all. The picture has to wait each time, since sending it might
  // register it twice.
  for (failing of [{ storage: null }, { id: null }, null]) {
    expect(await send(sale, next)).toMatchObject({ failed: 1 });
  }
  failing = {};
  expect(await send(sale, next)).toMatchObject({ sent: 1 });
  expect(asked).toEqual([register, 'bind 41']);
});

// The first picture gets id 41 without being bound. The next run registers 42 and binds the two in
// separate requests, so the refusal of 41 costs only 41.
test('a prescription that was removed on another phone keeps no other one from the purchase', async () => {
  await save(sale);
  await send(null);
  await save(sale);
  refuses = (request) => /^bind.*41/.test(request);
  expect(await send(sale)).toMatchObject({ sent: 1, unbound: 1 });
});

test('a prescription without an id in the answer is not sent', async () => {
  await save(null);
  answerOperations(() => ({ data: { Prescription_addPrescription: { id: null, storage: null } } }));
  expect(await send(null)).toMatchObject({ sent: 0, failed: 1 });
});

const DAY = 24 * 60 * 60_000;

// In each case the listed prescription without an address must not hold the picture back: it was
// uploaded more than a day before the picture was taken, it is dropped because no field failed, or
// the day of waiting is over.
test.each([
  { name: 'the address of an old prescription has failed', age: 2 * DAY },
  { name: 'a prescription has no file', hasErrors: false },
  { name: 'a field has failed at every try for a day', pause: 2 * DAY },
])('a picture is sent again although $name', async ({ age = 0, hasErrors = true, pause = 0 }) => {
  const uploadedAt = new Date(Date.now() - age).toISOString();
  registered = [{ id: '40', storage: null, cardNumber: '222', uploadedAt }];
  hasListErrors = hasErrors;
  await save(null);
  // The first attempt has to fail, because only a picture with `UPLOAD_ERROR` is looked up in the
  // lists.
  refuses = () => true;
  expect(await send(null)).toMatchObject({ failed: 1 });
  refuses = () => false;
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + pause);
  expect(await send(null)).toMatchObject({ sent: 1 });
});

test.each([
  { name: 'for a purchase', of: sale, requests: [register, 'bind 41'] },
  { name: "without the picture's purchase", of: null, requests: [register] },
])(
  'two presses send once $name, also when the second list is older than the end of the first run',
  async ({ of, requests }) => {
    // The same shipment is used three times. The last time its records are out of date, and only
    // reading the store again keeps the picture from a second upload.
    await save(sale);
    const pressed = await shipment(of);
    const first = sending.start(pressed);
    expect(sending.start(pressed)).toBeNull();
    await first?.outcome;
    expect(await sending.start(pressed)?.outcome).toMatchObject({ sent: 0 });
    expect(asked).toEqual(requests);
  },
);

test('what was removed meanwhile is not sent', async () => {
  await save(sale);
  await save(sale);
  const [last] = await findWaiting(owner, sale);
  // Removes the other picture during the first upload, so the run meets a record that is no longer
  // valid and has to skip it.
  const upload = jest.spyOn(cloudStorage, 'uploadFile').mockImplementation(async () => {
    for (const record of await new PrescriptionStore().find()) {
      if (record.uuid !== last?.uuid) await new PrescriptionStore().removePicture(record);
    }
  });
  await send(sale);
  expect(upload).toHaveBeenCalledTimes(1);
  expect(asked).toEqual([register, 'bind 41']);
});

test('what is taken while another one is on its way is left', async () => {
  await save(null);
  // The new picture arrives after the run has read its records, so it is reported through
  // `hasLeft` and goes out with the next run.
  jest.spyOn(cloudStorage, 'uploadFile').mockImplementationOnce(() => save(null));
  expect(await send(null)).toMatchObject({ sent: 1, hasLeft: true });
  expect(await send(null)).toMatchObject({ sent: 1, hasLeft: false });
});

test('a picture goes to the card that it was taken for, any other one to the chosen card', async () => {
  const picture = () => browserFiles.toAddress(new Blob(['content']), 'a.jpeg');
  await new PrescriptionStore().saveNewPicture(picture(), null, undefined, owner, '333');
  await save(null);
  await send(null);
  // The picture for 333 was saved first but is registered second, because the newest picture is
  // sent first.
  expect(registered.map(({ cardNumber }) => cardNumber)).toEqual(['222', '333']);
});

test('the end of the session ends the run: nothing goes out in the name of the next person', async () => {
  await save(sale);
  await save(sale);
  // The session ends between the upload and the registration, the point at which `sendItem` checks
  // it again. The first picture fails there, and the loop skips the second.
  jest.spyOn(cloudStorage, 'uploadFile').mockImplementation(async () => resetSession());
  expect(await send(sale)).toBeUndefined();
  expect(sending.current()).toBeNull();
  expect(asked).toEqual([]);
  expect(await findWaiting(owner, sale)).toHaveLength(2);

  // A shipment carries the session in which the button was pressed, so it can't start once that
  // session is over.
  const pressed = await shipment(sale);
  resetSession();
  expect(sending.start(pressed)).toBeNull();
});

/** Sends, and stops as if the app were closed after this many writes, uploads and requests. */
async function sendAndDie(lifetime: number) {
  let done = 0;
  let die: (isDead: true) => void;
  const death = new Promise<true>((resolve) => {
    die = resolve;
  });
  const never = new Promise<never>(() => undefined);
  // Counts finished steps across all wrapped functions. With a lifetime of 0 the first call dies
  // before its work; with 1 it does its work, but the caller never gets the result. Both sides of
  // each step are thus covered: not done, and done without anybody knowing.
  const mortal =
    <Given extends unknown[], Result>(work: (...given: Given) => Promise<Result>) =>
    async (...given: Given) => {
      if (done === lifetime) {
        die(true);
        return never;
      }
      const result = await work(...given);
      done += 1;
      if (done < lifetime) return result;
      die(true);
      return never;
    };

  // The real functions are wrapped before the spies replace them; otherwise the wrapper would call
  // itself.
  const write = mortal(PrescriptionStore.prototype.save.bind(new PrescriptionStore()));
  const upload = mortal(cloudStorage.uploadFile);
  jest.spyOn(PrescriptionStore.prototype, 'save').mockImplementation(write);
  jest.spyOn(cloudStorage, 'uploadFile').mockImplementation(upload);
  answerOperations(mortal(answer));
  // False only if the run got to its end before its lifetime was used up, which ends the caller's
  // loop.
  const wasKilled = await Promise.race([death, send(sale).then(() => false)]);

  // Ends what still runs, as closing the app would.
  resetSession();
  await turns();
  jest.restoreAllMocks();
  answerOperations(answer);
  return wasKilled;
}

test('whenever the app is killed, nothing is lost and nothing is sent twice', async () => {
  let wasKilled = true;
  let lifetime = 0;
  for (; wasKilled; lifetime += 1) {
    await startAnew();
    await save(sale);
    await save(sale);
    wasKilled = await sendAndDie(lifetime);
    await send(sale);
    // Fewer than two would mean a lost picture, more a repeated one.
    expect(registered).toHaveLength(2);
    expect(asked.filter((request) => request.startsWith('bind')).join()).toMatch(/41.*42|42.*41/);
    expect(await kept()).toEqual(expect.arrayContaining([sentFor(41), sentFor(42)]));
  }
  // Makes sure that the loop did kill the run at many points. Two pictures take four steps each,
  // namely a save, an upload, a registration and a note, and then come one binding and two saves,
  // eleven in all.
  expect(lifetime).toBeGreaterThan(10);
});

test('a registration that the device cannot note is not repeated', async () => {
  await save(null);
  const store = new PrescriptionStore();
  const { save: write } = PrescriptionStore.prototype;
  // Only the save with the new id fails. The earlier one, which sets `UPLOAD_ERROR` before the
  // upload, goes through and makes the second run look for the registration.
  const note = jest.spyOn(PrescriptionStore.prototype, 'save').mockImplementation((changes) => {
    if (changes.remoteId) throw new Error('There is no room');
    return write.call(store, changes);
  });
  await send(null);
  note.mockRestore();
  await send(null);
  expect(asked).toHaveLength(1);
  expect(await kept()).toEqual([sentFor(41, null)]);
});

// `sendItem` gives up before it uploads anything, so the picture counts as failed and no path with
// a missing part is built.
test.each([
  ['nobody has a CPF', { ...sender, cpf: undefined }],
  ['there is no active card', { ...sender, ownCard: null }],
])('nothing is stored under a made-up path when %s', async (_, incomplete) => {
  await save(null);
  expect(await send(null, incomplete)).toMatchObject({ sent: 0, failed: 1 });
  expect(simulatedDevice.reports.filter(({ kind }) => kind === 'upload')).toEqual([]);
});

test("files lie under the signed-in person's CPF and card, and events don't tell how to open them", async () => {
  await save(sale);
  await send(sale);
  const { reports } = simulatedDevice;
  // The path has card 111 although the prescription is for 222, as files are stored under the
  // sender's own card.
  expect(reports.find(({ kind }) => kind === 'upload')?.path).toMatch(
    /^\/52998224725\/111_prescription_\d+\.jpeg$/,
  );
  // The quote must follow the extension directly, which shows that the address was logged without
  // its query.
  expect(JSON.stringify(reports)).toMatch(/receita-api\/111_prescription_\d+\.jpeg\\+"/);
  expect(JSON.stringify(reports)).not.toContain('secret');
});
