export type Linking = {
  /** Opens a web page, a phone number or another app; fails when nothing can open it. */
  open(url: string): Promise<void>;
  canOpen(url: string): Promise<boolean>;
  /** The app's own page in the device settings; where there is none, nothing happens. */
  openSettings(): Promise<void>;
};
