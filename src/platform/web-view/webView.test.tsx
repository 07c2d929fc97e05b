/*
 * Covers the address rules of `mayLoad`, the iframe that `WebView` renders in a browser, and the
 * camera script for phones. The iframe tests read its props, while the script is run against a
 * fake `MediaDevices`.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { WebView } from '@/platform/web-view';
import { mayLoad } from './address';
import { guardCamera } from './guardCamera';

const page = { uri: 'https://terms.example/page' };

// The flags stand for no limit, `stayOnOrigin` and `stayOnPage`, in this order. The address ending
// in `#2` gives true, true, false, because the fragment counts as part of the page's address.
test.each([
  ['https://other.example/', true, false, false],
  ['https://terms.example.evil.example/page', true, false, false],
  ['http://terms.example/page', true, false, false],
  ['https://terms.example/page', true, true, true],
  ['https://terms.example/page#2', true, true, false],
  ['https://TERMS.example:443/other', true, true, false],
  ['about:blank', true, true, true],
  ['javascript:alert(1)', false, false, false],
  ['file:///data/app.db', false, false, false],
  ['intent://pay#Intent;end', false, false, false],
  ['https:/\\evil.example', false, false, false],
])('the address %s may load: %s; on its origin: %s; on a fixed page: %s', (address, ...may) => {
  const [free, near, fixed] = may;
  expect(mayLoad({ source: page, stayOnOrigin: true }, address, true)).toBe(near);
  expect(mayLoad({ source: page }, address, true)).toBe(free);
  expect(mayLoad({ source: page, stayOnPage: true }, address, true)).toBe(fixed);
});

/**
 * Looks the frame up anew on each call, and throws while there is none, which makes `waitFor` try
 * again.
 */
const frame = () => screen.UNSAFE_getByProps({ title: 'Página' }).props;

test('gives the camera to the named origin only, and no page a way out of its frame', async () => {
  const { rerender } = render(<WebView source={page} />);
  await waitFor(() => expect(frame().src).toBe(page.uri));
  expect(frame().allow).toBeUndefined();
  // Either permission would let the page replace the app's window or open new ones.
  expect(frame().sandbox).not.toMatch(/top-navigation|popups/);

  rerender(<WebView source={page} cameraOrigin="https://terms.example" />);
  await waitFor(() => expect(frame().allow).toBe('camera https://terms.example'));
});

test('a personal page finds nothing that an earlier visitor has left', async () => {
  const { rerender } = render(<WebView source={page} />);
  await waitFor(() => expect(frame().sandbox).toContain('allow-same-origin'));
  // The changed `isPersonal` restarts the loading effect, so the frame comes back with the
  // stricter sandbox.
  rerender(<WebView source={page} isPersonal />);
  await waitFor(() => expect(frame().sandbox).not.toContain('allow-same-origin'));
});

test('refuses what is no web address', async () => {
  const onError = jest.fn();
  render(<WebView source={{ uri: 'javascript:alert(1)' }} onError={onError} />);
  await waitFor(() => expect(onError).toHaveBeenCalled());
  expect(screen.UNSAFE_queryByProps({ title: 'Página' })).toBeNull();
});

test.each([
  ['https://face.example', 'picture'],
  ['https://other.example', 'refused'],
])('on a phone, a page of %s that wants the camera gets: %s', async (origin, outcome) => {
  // Declared inside the test because the script seals the prototype for good: a shared class would
  // still refuse in later rows.
  class MediaDevices {
    getUserMedia() {
      return Promise.resolve('picture');
    }
  }
  // `location` and `globalThis` become parameters, so the script sees only the fakes. `Navigator`
  // is missing there, and `seal` skips it.
  const run = new Function('location', 'globalThis', guardCamera('https://face.example'));
  run({ origin }, { MediaDevices });

  const devices = new MediaDevices();
  // Plays a page that tries to delete the block. The replacement sits on the prototype, so
  // deleting from the object changes nothing and the other origin is still refused.
  Reflect.deleteProperty(devices, 'getUserMedia');
  expect(await devices.getUserMedia().catch(() => 'refused')).toBe(outcome);
});
