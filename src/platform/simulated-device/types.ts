import type { PushMessage } from '@/records/pushMessage';

/** The state of the simulated phone, which developers and tests can change. */
export type SimulatedDeviceState = {
  online: boolean;
  /** Doesn't change the connection, because Wi-Fi may be on in airplane mode. */
  airplaneMode: boolean;
  biometrics: 'pass' | 'refuse' | 'none';
  /** Whether the phone ends the processes of web pages while the app is in the background. */
  endsPages: boolean;
  /** The result of the next captchas. */
  captcha: 'token' | 'expired' | 'error' | 'closed';
  /** Whether a screen reader is on. */
  screenReader: boolean;
  /** The user's answer when the app asks for a permission. */
  permissions: 'grant' | 'deny';
  /**
   * The address of the picture in front of the camera and in the gallery. If it is empty, the browser's
   * camera and file dialog are used. Null means that the user cancels.
   */
  picture: string | null;
  /** The address of the document that the user picks, with the same special values. */
  document: string | null;
  /** The code in front of the camera. If it is empty, the real camera is used. */
  code: string;
  /** Null if the phone doesn't know its position. */
  position: { latitude: number; longitude: number } | null;
  /** The schemes of the installed apps, such as "waze" for "waze://". */
  schemes: readonly string[];
};

export const initialDeviceState: SimulatedDeviceState = {
  online: true,
  airplaneMode: false,
  biometrics: 'pass',
  endsPages: false,
  captcha: 'token',
  screenReader: false,
  permissions: 'grant',
  picture: '',
  document: '',
  code: '',
  position: { latitude: -23.5614, longitude: -46.6559 },
  schemes: ['tel', 'mailto', 'sms', 'market', 'geo', 'waze', 'whatsapp'],
};

/** News from the sandbox for the simulated phone: first the whole state, then each change. */
export type DeviceNews = {
  state?: SimulatedDeviceState;
  /** Entries to write into the key-value store. Null removes an entry. */
  stored?: Record<string, string | null>;
  /** A pressed key of an Android phone. */
  pressed?: 'back';
  /** A message that arrives while the app is open. */
  message?: PushMessage;
  /** Messages that arrive while the app is in the background, or that arrived while it was closed. */
  backgroundMessages?: PushMessage[];
  /** The message that opened the app. */
  openingMessage?: PushMessage;
};

/** Something that the app did with the phone, or reported to an outside service. */
export type DeviceReport = { kind: string } & Record<string, unknown>;
