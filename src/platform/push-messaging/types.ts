import type { PushMessage } from '@/records/pushMessage';

export type { PushMessage };

export type PushPermission = 'authorized' | 'provisional' | 'denied' | 'undetermined';

type Unsubscribe = () => void;

export type PushMessaging = {
  getPermission(): Promise<PushPermission>;
  requestPermission(): Promise<PushPermission>;
  /** Asks for the separate permission for notifications that Android has since version 13. */
  requestSystemPermission(): Promise<void>;
  getToken(): Promise<string>;
  deleteToken(): Promise<void>;
  onTokenRefresh(listener: (token: string) => void): Unsubscribe;
  /** Messages that arrive while the app is open. */
  onMessage(listener: (message: PushMessage) => void): Unsubscribe;
  /**
   * Handles messages that arrive while the app is in the background or closed. Must be set before the app
   * shows anything.
   */
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void;
  /** Gives the message whose notification the user pressed to open the app. */
  getOpeningMessage(): Promise<PushMessage | null>;
};
