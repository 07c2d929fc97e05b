/** "location-always" exists on iPhones only: the position also while the app is in the background. */
export type Permission = 'camera' | 'gallery' | 'location' | 'location-always';

export type PermissionStatus = 'granted' | 'denied';

/** Users can change their answers in the system settings, which `linking.openSettings` opens. */
export type Permissions = {
  /** Gives the status of each permission without asking the user; "denied" if the app never asked. */
  check(permissions: readonly Permission[]): Promise<PermissionStatus[]>;
  /** Asks for one permission after the other. The system may deny at once if the user refused before. */
  request(permissions: readonly Permission[]): Promise<PermissionStatus[]>;
};
