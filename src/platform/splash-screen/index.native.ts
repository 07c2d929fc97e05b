import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import type { SplashScreen } from './types';

export const splashScreen: SplashScreen = {
  // Both fail when the splash is gone already, which is all that is wanted.
  keep: () => void preventAutoHideAsync().catch(() => undefined),
  hide: () => void hideAsync().catch(() => undefined),
};
