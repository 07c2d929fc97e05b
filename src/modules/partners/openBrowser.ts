import { linking } from '@/platform/linking';

/** Opens an address outside the app. If no app can open it, nothing happens. */
export const openBrowser = (address: string): void => {
  linking.open(address);
};
