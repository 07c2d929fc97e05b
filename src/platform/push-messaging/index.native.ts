/*
 * Connects the app's push messaging to Firebase Messaging and translates between the two. Each
 * method calls `getMessaging()` when it runs, not when the module loads. Permission statuses pass
 * through `toPermission`, and incoming messages pass through `toPushMessage` before a listener or
 * handler gets them, so Firebase's message type stays in here.
 */
import {
  AuthorizationStatus,
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  hasPermission,
  onMessage,
  onTokenRefresh,
  type RemoteMessage,
  requestPermission,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import { toTexts } from '@/platform/remote-config/toTexts';
import { requestSystemPermission } from './requestSystemPermission';
import type { PushMessage, PushMessaging, PushPermission } from './types';

export type { PushMessage, PushPermission } from './types';

export const pushMessaging: PushMessaging = {
  getPermission: async () => toPermission(await hasPermission(getMessaging())),
  requestPermission: async () => toPermission(await requestPermission(getMessaging())),
  requestSystemPermission,
  getToken: () => getToken(getMessaging()),
  deleteToken: () => deleteToken(getMessaging()),
  onTokenRefresh: (listener) => onTokenRefresh(getMessaging(), listener),
  onMessage: (listener) => onMessage(getMessaging(), (message) => listener(toPushMessage(message))),
  setBackgroundHandler: (handler) =>
    setBackgroundMessageHandler(getMessaging(), (message) => handler(toPushMessage(message))),
  async getOpeningMessage() {
    const message = await getInitialNotification(getMessaging());
    // Null goes through unchanged when no notification opened the app.
    return message && toPushMessage(message);
  },
};

function toPermission(status: number): PushPermission {
  switch (status) {
    case AuthorizationStatus.AUTHORIZED:
      return 'authorized';
    case AuthorizationStatus.PROVISIONAL:
    case AuthorizationStatus.EPHEMERAL:
      return 'provisional';
    case AuthorizationStatus.NOT_DETERMINED:
      return 'undetermined';
    // A refusal ends here, and so does a status that has no case above.
    default:
      return 'denied';
  }
}

/**
 * Data values become texts, so { count: 2 } arrives as { count: '2' }. Without data or a
 * notification, that field stays undefined.
 */
function toPushMessage({ messageId, data, notification }: RemoteMessage): PushMessage {
  return {
    messageId,
    data: data && toTexts(data),
    notification: notification && { title: notification.title, body: notification.body },
  };
}
