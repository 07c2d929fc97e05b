/*
 * Passes the setting on to Firebase In-App Messaging and waits for it, so a failure reaches the
 * caller.
 */
import {
  getInAppMessaging,
  setMessagesDisplaySuppressed,
} from '@react-native-firebase/in-app-messaging';
import type { InAppMessages } from './types';

export const inAppMessages: InAppMessages = {
  async setSuppressed(suppressed) {
    await setMessagesDisplaySuppressed(getInAppMessaging(), suppressed);
  },
};
