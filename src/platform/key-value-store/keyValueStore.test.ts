import { keyValueStore } from '@/platform/key-value-store';
import { secureStore } from '@/platform/secure-store';
import { simulatedDevice } from '@/platform/simulated-device';

test('emptying the plain store leaves the secrets alone', async () => {
  await keyValueStore.setItem('theme', 'light');
  await secureStore.setItem('token', 'abc');

  expect(await keyValueStore.getItem('token')).toBeNull();
  await keyValueStore.clear();

  expect(await keyValueStore.getItem('theme')).toBeNull();
  expect(await secureStore.getItem('token')).toBe('abc');
});

test('takes the entries that a developer puts into the simulated device', async () => {
  await keyValueStore.setItem('old', '1');
  simulatedDevice.tell({ stored: { old: null, new: '2' } });

  expect(await keyValueStore.getItem('old')).toBeNull();
  expect(await keyValueStore.getItem('new')).toBe('2');
});
