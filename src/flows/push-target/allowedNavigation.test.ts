/*
 * Feeds navigations of two routes, a home and the wanted screen, to allowedNavigation and compares
 * what is left of them. The cases cover screens that pass unchanged, prescriptions whose params
 * are replaced, screens that are refused, and messages that may lose their link.
 */
import { allowedNavigation } from './allowedNavigation';

const home = { name: 'home-vorna-benefits', params: { screen: 'home-vorna-benefits/main' } };
/**
 * The route's name is the part before the slash: "refund/my-refunds" gives "refund". The wanted
 * screen comes last, which is where allowedNavigation looks for it.
 */
const opening = (screen: string, params?: object) => ({
  index: 1,
  routes: [home, { name: screen.split('/')[0] ?? '', params: { screen, params } }],
});

test.each(['authorized-network/map-vorna', 'refund/my-refunds', 'medications/search-vorna'])(
  'a push message opens %s',
  (screen) => {
    const navigation = opening(screen);
    expect(allowedNavigation(navigation)).toEqual(navigation);
  },
);

// The purchase in saleData has to vanish, not just be joined by previousScreen, so the params are
// compared as a whole.
test('a push message opens prescriptions as a home does, for no purchase', () => {
  const navigation = opening('prescription/index', { saleData: { purchaseCode: '1' } });
  expect(allowedNavigation(navigation)?.routes[1]?.params?.params).toEqual({
    previousScreen: 'Home',
  });
});

test.each([
  'onboarding/new-password',
  'initializing/index',
  'showmessage',
  'interceptationLiveness',
  'tokenExpired',
  'more/my-cards',
  'more/card-details-vorna',
  'more/change-card-password',
  'refund/refund-details',
  '',
])('a push message does not open "%s"', (screen) => {
  expect(allowedNavigation(opening(screen))).toBeUndefined();
});

// Only the link is dropped. The title stays, so the message can still be read.
test.each([
  ['https://tavelmira.example/aviso', { title: 'Aviso', link: 'https://tavelmira.example/aviso' }],
  ['javascript:alert(1)', { title: 'Aviso' }],
  ['tel:190', { title: 'Aviso' }],
  [undefined, { title: 'Aviso' }],
])('a message with the link %p is shown with %p', (link, shown) => {
  const navigation = opening('notification/notifications-presentation', { title: 'Aviso', link });
  expect(allowedNavigation(navigation)?.routes[1]?.params?.params).toEqual(shown);
});
