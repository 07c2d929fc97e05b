import { locationPermissions, permissions } from '@/platform/permissions';

/** Whether the app may know where the phone is, as far as that is known without asking the user. */
export async function hasLocationPermission(): Promise<boolean> {
  try {
    return (await permissions.check(locationPermissions)).includes('granted');
  } catch {
    return false;
  }
}

/**
 * The same, after asking the user where that can still help. What is granted isn't asked for again:
 * an iPhone would spend more than a second on its question for "always", which it shows only once.
 */
export async function requestLocationPermission(): Promise<boolean> {
  if (await hasLocationPermission()) return true;
  try {
    return (await permissions.request(locationPermissions)).includes('granted');
  } catch {
    return false;
  }
}
