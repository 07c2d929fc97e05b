/*
 * Checks that the plain and the secure store stay apart, and that entries told to the simulated
 * device reach the plain store.
 */
import { keyValueStore } from '@/platform/key-value-store';
import { secureStore } from '@/platform/secure-store';
import { simulatedDevice } from '@/platform/simulated-device';

test('the plain store knows nothing of the secrets', async () => {
  await keyValueStore.setItem('theme', 'light');
  await keyValueStore.setItem('size', 'large');
  await secureStore.setItem('token', 'abc');

  expect(await keyValueStore.getItem('token')).toBeNull();
  expect(await keyValueStore.keys()).toEqual(['theme', 'size']);
  // Names the secret's key on purpose: the plain store has no entry "token", so the secret has to
  // survive.
  await keyValueStore.removeItems(['theme', 'token']);

  expect(await keyValueStore.keys()).toEqual(['size']);
  expect(await secureStore.getItem('token')).toBe('abc');
});

test('takes the entries that a developer puts into the simulated device', async () => {
  await keyValueStore.setItem('old', '1');
  // Null removes an entry, and a text adds one.
  simulatedDevice.tell({ stored: { old: null, new: '2' } });

  expect(await keyValueStore.getItem('old')).toBeNull();
  expect(await keyValueStore.getItem('new')).toBe('2');
});
