import type { PushMessage } from '@/records/pushMessage';

export type { PushMessage };

export type PushPermission = 'authorized' | 'provisional' | 'denied' | 'undetermined';

type Unsubscribe = () => void;

export type PushMessaging = {
  getPermission(): Promise<PushPermission>;
  requestPermission(): Promise<PushPermission>;
  /** Android 13 and later ask the user again, by a permission of the system's own. */
  requestSystemPermission(): Promise<void>;
  getToken(): Promise<string>;
  deleteToken(): Promise<void>;
  onTokenRefresh(listener: (token: string) => void): Unsubscribe;
  /** Messages that arrive while the app is open. */
  onMessage(listener: (message: PushMessage) => void): Unsubscribe;
  /** Messages that arrive while it is not; to be set before anything is shown. */
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void;
  /** The message whose notification the user opened the app with. */
  getOpeningMessage(): Promise<PushMessage | null>;
};
