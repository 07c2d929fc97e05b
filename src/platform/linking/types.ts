export type Linking = {
  /** Opens a web page, a phone number or another app. Fails if no app can open the address. */
  open(url: string): Promise<void>;
  canOpen(url: string): Promise<boolean>;
  /** Opens the app's page in the phone's settings. Does nothing in browsers. */
  openSettings(): Promise<void>;
};
