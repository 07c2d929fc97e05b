export type Linking = {
  /**
   * Opens a web page, a phone number or another app. Tells whether any app could open the address,
   * and never fails.
   */
  open(url: string): Promise<boolean>;
  canOpen(url: string): Promise<boolean>;
  /** Opens the app's page in the phone's settings. Does nothing in browsers. */
  openSettings(): Promise<void>;
};
