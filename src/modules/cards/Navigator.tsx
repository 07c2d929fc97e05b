import { lazyScreen, signedInStack } from '@/flows/stack';
import type { CardsParams } from '@/routes/cards';

/** The cards of the old interface. */
export const CardsNavigator = signedInStack<CardsParams>({
  screens: {
    'cards/notifications-presentation': lazyScreen(() => import('./MyCards'), 'MyCards'),
    'cards/virtual-card': lazyScreen(
      () => import('./virtual-card/VirtualCardScreen'),
      'VirtualCardScreen',
    ),
  },
});
