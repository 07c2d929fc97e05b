import { linking } from '@/platform/linking';

/** Opens an address outside the app; nothing is said when nothing can open it. */
export const openBrowser = (address: string): void => {
  linking.open(address);
};
