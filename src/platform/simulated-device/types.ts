import type { PushMessage } from '@/records/pushMessage';

/** What stands in for a phone in the browser, as a developer or a test sets it. */
export type SimulatedDeviceState = {
  online: boolean;
  /** Says nothing about the connection: Wi-Fi may be on. */
  airplaneMode: boolean;
  biometrics: 'pass' | 'refuse' | 'none';
  /** How the next captchas end. */
  captcha: 'token' | 'expired' | 'error' | 'closed';
  /** Somebody has the screen read aloud. */
  screenReader: boolean;
  /** What the user answers when asked for camera, gallery, push or location. */
  permissions: 'grant' | 'deny';
  /**
   * Address of the picture that the camera sees and the gallery offers. Empty for the browser's own
   * camera and file dialog; null when the user cancels.
   */
  picture: string | null;
  /** The same for a document. */
  document: string | null;
  /** A code that the camera reads; empty for what it really sees. */
  code: string;
  /** Null when the phone can't tell. */
  position: { latitude: number; longitude: number } | null;
  /** Addresses that an installed app opens, by how they begin: "waze" for "waze://". */
  schemes: readonly string[];
};

export const initialDeviceState: SimulatedDeviceState = {
  online: true,
  airplaneMode: false,
  biometrics: 'pass',
  captcha: 'token',
  screenReader: false,
  permissions: 'grant',
  picture: '',
  document: '',
  code: '',
  position: { latitude: -23.5614, longitude: -46.6559 },
  schemes: ['tel', 'mailto', 'sms', 'market', 'geo', 'waze', 'whatsapp'],
};

/** What the device hears from the sandbox: all of it at first, then each change. */
export type DeviceNews = {
  state?: SimulatedDeviceState;
  /** Entries to put into the key-value store; null removes one. */
  stored?: Record<string, string | null>;
  /** Android's key below the screen. */
  pressed?: 'back';
  /** Arrives while the app is open. */
  message?: PushMessage;
  /** Arrived while the app was closed. */
  backgroundMessages?: PushMessage[];
  /** The message that opened the app. */
  openingMessage?: PushMessage;
};

/** What the app did with the device or reported to an outside service. */
export type DeviceReport = { kind: string } & Record<string, unknown>;
