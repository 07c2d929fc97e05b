import { lazyScreen, signedInStack } from '@/flows/stack';
import type { HomeParams } from '@/routes/home';
import { HomeScreen } from './HomeScreen';

const Unavailable = lazyScreen(() => import('@/flows/stack'), 'UnavailableScreen');

/** The home of the old interface. */
export const HomeNavigator = signedInStack<HomeParams>({
  screens: {
    'home/main': HomeScreen,
    'medications-or-authorizedNetwork': Unavailable,
    'extract/main': lazyScreen(() => import('@/modules/extract'), 'Extract'),
    'profile/main': Unavailable,
  },
});
