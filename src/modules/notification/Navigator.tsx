import { lazyScreen, signedInStack } from '@/flows/stack';
import type { NotificationParams } from '@/routes/notification';

/** The inboxes of both interfaces, and the screen with the text of a message. */
export const NotificationsNavigator = signedInStack<NotificationParams>({
  screens: {
    'notification/notifications': lazyScreen(
      () => import('./classic/Notification'),
      'Notification',
    ),
    'notification/notifications-presentation': lazyScreen(
      () => import('./classic/NotificationPresentation'),
      'NotificationPresentation',
    ),
    'notification/notifications-vorna': lazyScreen(
      () => import('./vorna/NotificationsVornaScreen'),
      'NotificationsVornaScreen',
    ),
  },
});
