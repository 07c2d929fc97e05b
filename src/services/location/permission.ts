import { locationPermissions, permissions } from '@/platform/permissions';

/** Whether the app has the permission for the position. Doesn't ask the user. */
export async function hasLocationPermission(): Promise<boolean> {
  try {
    return (await permissions.check(locationPermissions)).includes('granted');
  } catch {
    return false;
  }
}

/**
 * Whether the app has the permission for the position, after asking the user if needed. Doesn't ask for
 * a permission that is granted: on iPhones the request for "always" takes more than a second even if
 * no question appears.
 */
export async function requestLocationPermission(): Promise<boolean> {
  if (await hasLocationPermission()) return true;
  try {
    return (await permissions.request(locationPermissions)).includes('granted');
  } catch {
    return false;
  }
}
