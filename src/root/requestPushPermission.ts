import { pushMessaging } from '@/platform/push-messaging';

/** Asks for the permission to show notifications. The app doesn't need it. */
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
