/*
 * Checks and requests permissions through the Expo modules. A table maps each permission name to
 * its two system calls, and their answers are reduced to granted or denied. Statuses come back in
 * the order of the names asked for.
 */
import { Camera } from 'expo-camera';
import {
  getMediaLibraryPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';
import {
  getBackgroundPermissionsAsync,
  getForegroundPermissionsAsync,
  requestBackgroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { Platform } from 'react-native';
import type { Permission, PermissionStatus, Permissions } from './types';

export type { Permission, PermissionStatus } from './types';

/** The permissions to ask for before the position is read; one granted permission is enough. */
export const locationPermissions: readonly Permission[] =
  Platform.OS === 'ios' ? ['location', 'location-always'] : ['location'];

export const permissions: Permissions = {
  // Checks show no dialog, so they can run at the same time. One that fails makes the whole call
  // fail.
  check: (asked) => Promise.all(asked.map((name) => statusOf(system[name].check()))),
  async request(asked) {
    const statuses: PermissionStatus[] = [];
    // One at a time, so that dialogs don't compete. The order matters too: the system expects the
    // foreground position to be granted before the background one.
    for (const name of asked) statuses.push(await statusOf(system[name].request()));
    return statuses;
  },
};

type Answer = Promise<{ granted: boolean }>;

/**
 * The type demands an entry for each permission, so a new name without its calls doesn't compile.
 */
const system: Record<Permission, { check(): Answer; request(): Answer }> = {
  camera: {
    check: () => Camera.getCameraPermissionsAsync(),
    request: () => Camera.requestCameraPermissionsAsync(),
  },
  gallery: {
    check: () => getMediaLibraryPermissionsAsync(),
    request: () => requestMediaLibraryPermissionsAsync(),
  },
  // On Android this asks for the exact and the coarse position at once; the coarse one is enough.
  location: { check: getForegroundPermissionsAsync, request: requestForegroundPermissionsAsync },
  'location-always': {
    check: getBackgroundPermissionsAsync,
    request: requestBackgroundPermissionsAsync,
  },
};

async function statusOf(answer: Answer): Promise<PermissionStatus> {
  // A permission that was never asked for also counts as denied.
  return (await answer).granted ? 'granted' : 'denied';
}
