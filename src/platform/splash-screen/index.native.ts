import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import type { SplashScreen } from './types';

export const splashScreen: SplashScreen = {
  // Both fail if the splash is gone already, which does no harm.
  keep: () => void preventAutoHideAsync().catch(() => undefined),
  hide: () => void hideAsync().catch(() => undefined),
};
