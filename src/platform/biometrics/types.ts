export type Biometrics = {
  /** Whether the phone has a sensor and the user has set it up. */
  isAvailable(): Promise<boolean>;
  /** Asks the user to confirm by biometrics or by the phone's PIN. Gives false if that fails. */
  confirm(prompt: string): Promise<boolean>;
};
