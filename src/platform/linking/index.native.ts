/*
 * Opens addresses with React Native's `Linking` after encoding their blanks. A failed `open` gives
 * false and a failed `openSettings` is ignored, but `canOpen` passes its errors on.
 */
import { Linking as SystemLinking } from 'react-native';
import type { Linking } from './types';
import { withoutBlanks } from './withoutBlanks';

export { dialler } from './dialler';

export const linking: Linking = {
  async open(url) {
    try {
      await SystemLinking.openURL(withoutBlanks(url));
      return true;
    } catch {
      return false;
    }
  },
  canOpen: (url) => SystemLinking.canOpenURL(withoutBlanks(url)),
  openSettings: () => SystemLinking.openSettings().catch(() => undefined),
};
