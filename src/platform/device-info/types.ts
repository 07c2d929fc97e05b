export type DeviceInfo = {
  platform: 'android' | 'ios';
  systemVersion: string;
  /** The name that the user gave the device; its model's when there is none. */
  name: string;
  /** As sold: "iPhone 15". */
  model: string;
  /** As the maker numbers it: "iPhone15,4"; an empty text when unknown. */
  modelId: string;
  /** The app's own version and build, as in "5.16.16.12". */
  readableVersion: string;
};
