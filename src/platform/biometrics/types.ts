export type Biometrics = {
  /** Whether the device has a sensor and the user set it up. */
  isAvailable(): Promise<boolean>;
  /** Asks the user to confirm by biometrics or the device's credential; false when refused. */
  confirm(prompt: string): Promise<boolean>;
};
