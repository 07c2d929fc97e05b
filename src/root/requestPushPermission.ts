import { pushMessaging } from '@/platform/push-messaging';

/** The app goes on without the permission, and without an answer. */
export async function requestPushPermission(): Promise<void> {
  try {
    const permission = await pushMessaging.getPermission();
    if (permission !== 'authorized' && permission !== 'provisional') {
      await pushMessaging.requestPermission();
    }
    await pushMessaging.requestSystemPermission();
  } catch {
    // Push messages are not needed to use the app.
  }
}
