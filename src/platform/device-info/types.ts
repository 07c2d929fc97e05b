export type DeviceInfo = {
  platform: 'android' | 'ios';
  systemVersion: string;
  /** The name that the user gave the phone, or the name of its model. */
  name: string;
  /** The model's name in shops: "iPhone 15". */
  model: string;
  /** The maker's number of the model: "iPhone15,4"; empty if unknown. */
  modelId: string;
  /** The app's version and build number: "5.16.16.12". */
  readableVersion: string;
};
