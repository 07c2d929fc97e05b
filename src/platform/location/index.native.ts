/*
 * Finds the phone's position within the caller's time limit: a known one if it is recent enough,
 * otherwise a new measurement.
 */
import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';
import type { Location, PositionOptions } from './types';

export type { Position, PositionOptions } from './types';

export const location: Location = {
  async getPosition(options) {
    let timer: ReturnType<typeof setTimeout> | undefined;
    // This promise can only fail. It ends the wait, not the search, whose late result is then
    // ignored.
    const end = new Promise<never>((_, reject) => {
      timer = setTimeout(() => reject(new Error('The position took too long')), options.timeout);
    });
    try {
      const { coords } = await Promise.race([find(options), end]);
      return {
        latitude: coords.latitude,
        longitude: coords.longitude,
        accuracy: coords.accuracy,
      };
    } finally {
      // Runs after success too, so that no timer stays pending until the timeout.
      clearTimeout(timer);
    }
  },
};

async function find({ highAccuracy, maximumAge }: PositionOptions) {
  // With a `maximumAge` of 30000, a position from 20 seconds ago is returned at once, even if
  // `highAccuracy` is set.
  const known = await getLastKnownPositionAsync({ maxAge: maximumAge });
  if (known) return known;
  const accuracy = highAccuracy ? Accuracy.High : Accuracy.Balanced;
  try {
    return await getCurrentPositionAsync({ accuracy });
  } catch {
    // The user refused Android's offer to improve the accuracy. The position can be read without it.
    return getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: false });
  }
}
