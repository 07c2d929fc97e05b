/*
 * Checks how the message that opened the app becomes the starting states of both homes. Each row
 * of the table gives a message's data and the route expected on top of the home and the
 * notification list, or null for a plain start. `opens` puts the message in place before
 * `loadInitialState` asks for it.
 */
import { type PushMessage, pushMessaging } from '@/platform/push-messaging';
import { loadInitialState } from './inAppState';

const home = { name: 'home-vorna-benefits', params: { screen: 'home-vorna-benefits/main' } };
const notification = { title: 'Título', body: 'Texto' };
const presentation = (link?: string) => ({
  name: 'notification',
  params: {
    screen: 'notification/notifications-presentation',
    params: { title: 'Título', description: 'Texto', link },
  },
});
const extract = { name: 'extract', params: { screen: 'extract/main' } };

// A name without a slash is both stack and screen: splitting 'token' gives just 'token'. A screen
// wins over a link, unless it is 'NO_ROUTE'.
test.each<[string, PushMessage['data'], object | null]>([
  ['a screen', { screen: 'extract/main' }, extract],
  ['a screen and a link', { screen: 'extract/main', link: 'https://a' }, extract],
  ['a screen without a stack', { screen: 'token' }, { name: 'token', params: { screen: 'token' } }],
  ['a link', { screen: 'NO_ROUTE', link: 'https://a' }, presentation('https://a')],
  ['no data', undefined, presentation()],
  ['neither', { screen: 'NO_ROUTE', link: 'NO_LINK' }, null],
])('a message with %s that opened the app: %p leads to %p', async (_, data, target) => {
  opens({ messageId: 'id', data, notification });
  const { initialInAppStateVorna, initialInAppState } = await loadInitialState();

  const list = { name: 'notification', params: { screen: 'notification/notifications' } };
  // Stays null when there is no target, so the spread below adds nothing and the home gets no
  // `params` of its own.
  const params = target && {
    notification: { uuid: 'id' },
    custom_navigation: { index: 2, routes: [home, list, target] },
  };
  expect(initialInAppStateVorna).toEqual({
    index: 0,
    routes: [{ ...home, params: { ...home.params, ...(params && { params }) } }],
  });
  expect(initialInAppState.routes[0]).toMatchObject({
    name: 'home',
    params: { screen: 'home/main' },
  });
});

test('a message that cannot be read does not hold up the start', async () => {
  // The rejection is turned into null, which counts as no message, so the home starts at its first
  // screen.
  jest.spyOn(pushMessaging, 'getOpeningMessage').mockRejectedValue(new Error('unreadable'));
  expect(await loadInitialState()).toMatchObject({
    initialInAppStateVorna: { index: 0, routes: [home] },
  });
});

afterEach(() => jest.restoreAllMocks());

const opens = (message: PushMessage) =>
  jest.spyOn(pushMessaging, 'getOpeningMessage').mockResolvedValue(message);
