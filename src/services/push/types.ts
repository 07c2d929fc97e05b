/** The data about the phone and its user that the app sends to the push server. */
export type RegistrationData = {
  readonly card: string;
  readonly email: string;
  /** The token for push messages. If there is no token, "error" or null. */
  readonly token: string | null;
  readonly deviceName: string;
  readonly deviceOs: string;
  readonly appVersionCode: string;
  readonly appVersion: string;
  readonly channels: readonly string[];
};

export type PushDeviceRegistration = {
  projectCode: string;
  card: string;
  /** Undefined for people without a wallet. Null if the wallet's id is not known. */
  balanceAccountGroupsId?: string | null;
  userEmail: string;
  deviceId: string | null;
  deviceName: string;
  deviceOs: string;
  appVersionCode: string;
  appVersion: string;
  /** The list of channels, as JSON. */
  channels: string;
};
