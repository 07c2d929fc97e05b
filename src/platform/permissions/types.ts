/** "location-always" is the iPhone's right to the position also while the app is in the background. */
export type Permission = 'camera' | 'gallery' | 'location' | 'location-always';

export type PermissionStatus = 'granted' | 'denied';

/** The app's page in the system settings, where a refusal can be taken back: `linking.openSettings`. */
export type Permissions = {
  /** A status for each, without asking the user; what was never asked for is denied. */
  check(permissions: readonly Permission[]): Promise<PermissionStatus[]>;
  /** Asks for them one after another; what was refused for good is denied at once. */
  request(permissions: readonly Permission[]): Promise<PermissionStatus[]>;
};
