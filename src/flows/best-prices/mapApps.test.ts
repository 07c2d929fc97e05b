/*
 * Checks which links `findMapApps` offers on a simulated iPhone, and in which order, depending on
 * the schemes that the phone can open.
 */
import { simulatedDevice } from '@/platform/simulated-device';
import { findMapApps } from './mapApps';

const url = {
  google: 'comgooglemaps://?q=Drogaria%20Sao%20Paulo',
  waze: 'waze://?ll=-23.5,-46.6&navigate=yes',
  apple: 'http://maps.apple.com/?ll=-23.5,-46.6&q=Drogaria%20Sao%20Paulo',
};

// Unit tests run the code for iPhones. Browsers run the code for Android.
test.each([
  [
    ['waze', 'comgooglemaps'],
    [url.google, url.waze, url.apple],
  ],
  [['waze'], [url.waze, url.apple]],
  [[], [url.apple]],
])('an iPhone that opens %j leads to a store by %j', async (schemes, expected) => {
  simulatedDevice.change({ schemes });
  const apps = await findMapApps({
    coordinates: '-23.5,-46.6',
    query: 'Drogaria%20Sao%20Paulo',
  });
  // The order counts too: Google Maps precedes Waze although `schemes` names Waze first.
  expect(apps.map((app) => app.url)).toEqual(expected);
});
