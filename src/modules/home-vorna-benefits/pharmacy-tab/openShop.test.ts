/*
 * Runs openShop against the sandbox and reads back what reached the pharmacy. The helpers build a
 * beneficiary with a chosen family, and each test supplies the getCard that suits its case. Two
 * records are compared: the customer log holds the registrations that went through, while the
 * requests to the register path also include the refused ones. Their difference shows how often an
 * attempt was made and with which cards.
 */
import type { Beneficiary, FamilyMember } from '@/services/beneficiary';
import { settings } from '@/settings';
import { answerAsSandbox, sandbox } from '../../../../test/sandbox';
import { openShop } from './openShop';

type Person = FamilyMember['person'];

/**
 * Without a card the number is undefined. If getCard gives nothing either, this person is left out
 * of the members.
 */
const member = (name: string, card?: string): FamilyMember => ({
  person: { name },
  activeCard: { number: card },
});
/**
 * The names and numbers run in step, D1 with "active 1", so that a registered card shows whose it
 * is.
 */
const dependents = (count: number) =>
  Array.from({ length: count }, (_, at) => member(`D${at + 1}`, `active ${at + 1}`));

/**
 * The name is split at its first space only: "Ana" has three letters, so the last name starts at
 * index 4 and keeps the double space, "Beatriz  Moreira".
 */
const ana = (changes: Person = {}, family: FamilyMember[] = []): Beneficiary => ({
  activeCard: { number: 'own' },
  dependents: family,
  person: {
    name: 'Ana Beatriz  Moreira',
    identity: '52998224725',
    birth: '1988-04-17',
    ...changes,
  },
});

type GetCard = (one: FamilyMember) => Promise<string | undefined>;
const noCard: GetCard = async () => undefined;
/**
 * With noCard, everybody falls back to the number of the active card.
 */
const open = (beneficiary: Beneficiary, getCard = noCard) =>
  openShop({ beneficiary, getCard, hasLeft: () => false });

/** The customers that the pharmacy has registered. */
const customers = () => sandbox.log('customer');
const requests = async () =>
  (await sandbox.requests('/dorvi/register')).map(({ body }) => Object(body));

beforeEach(() => {
  answerAsSandbox();
});

test.each<[string, Person, object]>([
  [
    'all that is known',
    { phones: [{ phone: '+5511987010001' }], emails: [{ email: 'a@b.c' }], gender: 'FEMALE' },
    { phone: '11987010001', email: 'a@b.c', gender: 'feminine', l_name: 'Beatriz  Moreira' },
  ],
  [
    'a single name, a phone and an e-mail that are none, no birth date',
    {
      name: 'Ana',
      phones: [{ phone: '1' }],
      emails: [{ email: 'a' }, { email: 'a@b.c' }],
      birth: null,
    },
    { phone: '11999999999', gender: 'not_to_say', f_name: 'Ana', l_name: '', birthday: null },
  ],
])('registers %s', async (_, person, expected) => {
  expect(await open(ana(person))).toMatch(/^http:\/\/sandbox\.test\/dorvi\/shop\?token=[\w.-]+$/);
  expect(await customers()).toMatchObject([expected]);
  const [sent] = await requests();
  // An address that isn't valid must be missing from the body, not sent as an empty value. In the
  // second case the first e-mail is "a", and the valid one after it is not tried.
  expect('email' in sent).toBe('email' in expected);
  expect(Object.keys(sent.identify)).toEqual(['id', 'card_number']);
});

// The two counts lie on either side of the limit of 5: five dependents are handled in turn, six by
// three workers at a time. One of them has no card, so 4 or 5 dependents are registered.
test.each([5, 6])('registers %i dependents with the cards that they have', async (count) => {
  const withCard = dependents(count - 1);
  const getCard: GetCard = async ({ person }) => (person?.name === 'D2' ? 'temporary' : undefined);
  await open(ana({}, [...withCard, member('Without')]), getCard);

  const [customer] = await customers();
  const cards = withCard.map(({ person, activeCard }) => ({
    name: person?.name,
    card: person?.name === 'D2' ? 'temporary' : activeCard?.number,
  }));
  const expected = [{ name: 'Ana', card: 'own' }, ...cards];
  // The cards of a large family can have any order.
  if (count > 5) expect(new Set(Object(customer).cards)).toEqual(new Set(expected));
  else expect(customer?.cards).toEqual(expected);
});

test('one failure leaves a dependent out of a large family, and ends the run for a small one', async () => {
  const fail = async (one: FamilyMember) => {
    if (one.person?.name === 'D1') throw new Error('no card');
    return undefined;
  };
  // The error of D1 is no refusal of the phone, so it is passed on without a second attempt.
  await expect(open(ana({}, dependents(5)), fail)).rejects.toThrow('no card');
  await open(ana({}, dependents(6)), fail);
  const [customer, ...others] = await customers();
  // The owner and D2 to D6 make six cards. That there are no other customers shows that the failed
  // run registered nobody.
  expect(customer?.cards).toHaveLength(6);
  expect(others).toEqual([]);
});

test('a refused phone is replaced once, with the cards that everybody has already', async () => {
  const refusal = { path: '/dorvi/register', status: 403, data: { errors: [{ code: 'phone' }] } };
  await sandbox.control('answer', refusal);
  await open(
    ana({ phones: [{ phone: '+5511987010001' }] }, dependents(2)),
    async () => 'temporary',
  );
  // The second attempt takes the default phone and no longer asks getCard, so "temporary" is gone
  // from the registered cards.
  expect((await requests()).map(({ phone }) => phone)).toEqual(['11987010001', '11999999999']);
  expect(await customers()).toMatchObject([
    { cards: [{ card: 'own' }, { card: 'active 1' }, { card: 'active 2' }] },
  ]);

  await sandbox.control('answer', { ...refusal, times: 2 });
  await expect(open(ana())).rejects.toMatchObject({ status: 403 });
  await sandbox.control('answer', { ...refusal, status: 400 });
  await expect(open(ana())).rejects.toMatchObject({ status: 400 });
  // Two requests come from the replaced phone, two from the run that is refused twice, and one
  // from status 400, which is not tried again.
  expect(await requests()).toHaveLength(5);
});

test('nobody is registered who has left meanwhile, nor without a card', async () => {
  // The cards are gathered first, and hasLeft is asked just before the registration, so no request
  // is sent.
  const left = openShop({ beneficiary: ana(), getCard: noCard, hasLeft: () => true });
  await expect(left).rejects.toThrow('The session has ended');
  await expect(open({ ...ana(), activeCard: null })).rejects.toThrow('obter o cartão');
  expect(await requests()).toEqual([]);
});

test('a token goes into the address as it is', async () => {
  // In a replacement text, "$&" would insert the placeholder itself and "$'" whatever follows it.
  const answer = { path: '/dorvi/register', data: { access_token: "$&$'" } };
  await sandbox.control('answer', answer);
  expect(await open(ana())).toBe(
    settings.URL_DORVI_FARMACIA_WEBVIEW.replace(/\{.*\}/, () => "$&$'"),
  );
});
