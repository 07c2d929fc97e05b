/** What the push server learns about the device and whose it is. */
export type RegistrationData = {
  readonly card: string;
  readonly email: string;
  /** The messaging token; "error" or null when there is none. */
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
  /** Left out for people without a wallet, null when theirs is not known. */
  balanceAccountGroupsId?: string | null;
  userEmail: string;
  deviceId: string | null;
  deviceName: string;
  deviceOs: string;
  appVersionCode: string;
  appVersion: string;
  /** A JSON list, as a text. */
  channels: string;
};
