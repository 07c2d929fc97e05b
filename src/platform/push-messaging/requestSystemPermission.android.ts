/*
 * Asks from API level 33 on, and drops the user's answer.
 */
import { PermissionsAndroid, Platform } from 'react-native';

export async function requestSystemPermission() {
  if (Number(Platform.Version) >= 33) {
    await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS');
  }
}
