import { Linking as SystemLinking } from 'react-native';
import type { Linking } from './types';

export type { Linking } from './types';

export const linking: Linking = {
  async open(url) {
    await SystemLinking.openURL(url);
  },
  canOpen: (url) => SystemLinking.canOpenURL(url),
  openSettings: () => SystemLinking.openSettings(),
};
