import { lazyScreen, signedInStack } from '@/flows/stack';
import type { NotificationParams } from '@/routes/notification';

const Unavailable = lazyScreen(() => import('@/flows/stack'), 'UnavailableScreen');

/** The inboxes of both interfaces, and what a message presents. */
export const NotificationNavigator = signedInStack<NotificationParams>({
  screens: {
    'notification/notifications': Unavailable,
    'notification/notifications-vorna': Unavailable,
    'notification/notifications-presentation': Unavailable,
  },
});
