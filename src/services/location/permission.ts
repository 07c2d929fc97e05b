import { locationPermissions, permissions } from '@/platform/permissions';

/** Whether the app may know where the phone is, as far as that is known without asking the user. */
export async function hasLocationPermission(): Promise<boolean> {
  try {
    return (await permissions.check(locationPermissions)).includes('granted');
  } catch {
    return false;
  }
}

/** The same, after asking the user where that can still help. */
export async function requestLocationPermission(): Promise<boolean> {
  try {
    return (await permissions.request(locationPermissions)).includes('granted');
  } catch {
    return false;
  }
}
