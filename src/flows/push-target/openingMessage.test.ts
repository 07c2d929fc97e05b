/*
 * Follows a push message that opened the app, from reading it to the one time its target is handed
 * out. openWith makes the phone return a message and has it read; takeOpeningTarget then asks for
 * the target on behalf of a card. The tests check where each kind of message leads, that it waits
 * for its own card, that it is used once, and that a failed read does no harm.
 */
import { pushMessaging } from '@/platform/push-messaging';
import type { PushMessage } from '@/records/pushMessage';
import { readOpeningMessage, takeOpeningTarget } from './openingMessage';

const home = { name: 'home-vorna-benefits', params: { screen: 'home-vorna-benefits/main' } };
const list = { name: 'notification', params: { screen: 'notification/notifications' } };
const notification = { title: 'Título', body: 'Texto' };
const presentation = (link?: string) => ({
  name: 'notification',
  params: {
    screen: 'notification/notifications-presentation',
    params: { title: 'Título', description: 'Texto', ...(link && { link }) },
  },
});
const refunds = { name: 'refund', params: { screen: 'refund/my-refunds' } };

/**
 * The route isn't always the part before the slash: this screen is a tab of the old home, so its
 * route is "home".
 */
const extract = { name: 'home', params: { screen: 'extract/main' } };

/**
 * Messages share the id "id" unless a test gives another, so a second call stands for the phone
 * returning the same message again.
 */
const openWith = (data?: PushMessage['data'], messageId = 'id') => {
  const message = { messageId, data, notification };
  jest.spyOn(pushMessaging, 'getOpeningMessage').mockResolvedValue(message);
  readOpeningMessage();
};
// With the shared id, a message stored by one test would otherwise affect the next.
beforeEach(() => localStorage.clear());
afterEach(() => jest.restoreAllMocks());

// The last column is the route expected on top of home and list, or null if the message leads
// nowhere.
test.each<[string, PushMessage['data'], object | null]>([
  ['a screen', { screen: 'refund/my-refunds' }, refunds],
  ['a screen and a link', { screen: 'refund/my-refunds', link: 'https://a' }, refunds],
  [
    'prescriptions',
    { screen: 'prescription/index' },
    {
      name: 'prescription',
      params: { screen: 'prescription/index', params: { previousScreen: 'Home' } },
    },
  ],
  ['a tab of the old home', { screen: 'extract/main' }, extract],
  [
    'a tab of the home',
    { screen: 'more/main' },
    { name: 'home-vorna-benefits', params: { screen: 'more/main' } },
  ],
  [
    'the benefits',
    { screen: 'vorna-benefits-v2/main' },
    { name: 'home-vorna-benefits', params: { screen: 'vorna-benefits-v2/main' } },
  ],
  ['a link', { screen: 'NO_ROUTE', link: 'https://a' }, presentation('https://a')],
  ['a link that is no page', { link: 'javascript:alert(1)' }, presentation('javascript:alert(1)')],
  ['no data', undefined, presentation()],
  ['neither', { screen: 'NO_ROUTE', link: 'NO_LINK' }, null],
  // These screens need more data or another check first, so no message may open them.
  ['a password', { screen: 'onboarding/new-password' }, null],
  ['the cards', { screen: 'more/my-cards' }, null],
  ['a survey without its questions', { screen: 'net-promoter-score/home' }, null],
  ['a purchase that it does not name', { screen: 'extract/extract-detail' }, null],
  ['the facial check', { screen: 'interceptationLiveness' }, null],
  ['a screen without content', { screen: 'profile/reminder' }, null],
])('a message with %s that opened the app: %p leads to %p', async (_, data, target) => {
  openWith(data);
  const taken = await takeOpeningTarget('1');
  if (!target) return expect(taken).toBeUndefined();
  // The inbox lies between the home and the target, so index 2 points at the last of three routes.
  expect(taken).toEqual({
    notification: { uuid: 'id' },
    custom_navigation: { index: 2, routes: [home, list, target] },
  });
});

test('a message that names the old inbox opens it once', async () => {
  openWith({ screen: 'notification/notifications' });
  const taken = await takeOpeningTarget('1');
  // The inbox is already the second route, so it isn't added again as a target: two routes, index
  // 1.
  expect(taken?.custom_navigation).toEqual({ index: 1, routes: [home, list] });
});

test('the message waits for the person of its card, and is used once', async () => {
  openWith({ screen: 'NO_ROUTE', cardNumber: 'of Ana' });
  // Asking for another card returned nothing, and must not have used the message up.
  expect(await takeOpeningTarget('of Otávio')).toBeUndefined();
  // After a failure the app starts again, but the phone returns each message only once.
  jest.spyOn(pushMessaging, 'getOpeningMessage').mockResolvedValue(null);
  // Reading null must leave the waiting message in place.
  readOpeningMessage();
  expect(await takeOpeningTarget('of Ana')).toBeDefined();
  expect(await takeOpeningTarget('of Ana')).toBeUndefined();

  // Android returns it again at the next start from the recent apps.
  openWith({ screen: 'NO_ROUTE', cardNumber: 'of Ana' });
  // It has the same id as the message just used, so it counts as used although it was read anew.
  expect(await takeOpeningTarget('of Ana')).toBeUndefined();
});

test('a message that Android returns again and again stays used, however many others come', async () => {
  openWith();
  expect(await takeOpeningTarget('1')).toBeDefined();
  // Each of the 40 rounds takes one new message and then offers the first one again. Remembering
  // only the latest used id would fail in the first round.
  for (let other = 0; other < 40; other += 1) {
    openWith(undefined, `other ${other}`);
    expect(await takeOpeningTarget('1')).toBeDefined();
    openWith();
    expect(await takeOpeningTarget('1')).toBeUndefined();
  }
});

test('the home opens even if the message cannot be read', async () => {
  // The rejection has to end as undefined, since an error thrown from takeOpeningTarget would fail
  // this test.
  jest.spyOn(pushMessaging, 'getOpeningMessage').mockRejectedValue(new Error('unreadable'));
  readOpeningMessage();
  expect(await takeOpeningTarget('1')).toBeUndefined();
});
