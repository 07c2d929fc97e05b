/*
 * Takes the simulated device from a denied permission to a granted one, then to a lost position
 * and a refused request.
 */
import { location } from '@/platform/location';
import { locationPermissions, permissions } from '@/platform/permissions';
import { simulatedDevice } from '@/platform/simulated-device';

const options = { highAccuracy: false, timeout: 50_000, maximumAge: 30_000 };

test('the position is known once permitted, for as long as the user leaves it so', async () => {
  expect(await permissions.check(locationPermissions)).toEqual(['denied']);
  await expect(location.getPosition(options)).rejects.toThrow('not permitted');

  // The answers keep the order of the request. Two of them mean that `locationPermissions` holds a
  // single permission here.
  expect(await permissions.request(['camera', ...locationPermissions])).toEqual([
    'granted',
    'granted',
  ]);
  // The gallery was never requested, so it is still denied.
  expect(await permissions.check(['gallery', ...locationPermissions])).toEqual([
    'denied',
    'granted',
  ]);
  expect(await location.getPosition(options)).toMatchObject({ latitude: -23.5614 });

  simulatedDevice.change({ position: null });
  await expect(location.getPosition(options)).rejects.toThrow('unknown');
  // From now on a request is refused even though the same permission was granted above.
  simulatedDevice.change({ permissions: 'deny' });
  expect(await permissions.request(locationPermissions)).toEqual(['denied']);
});
