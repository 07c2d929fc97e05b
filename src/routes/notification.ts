/*
 * Holds the stack's root route and screen names, and types which screen takes parameters.
 */
import type { ParamsOf } from './params';

export const notificationConfig = { frontEndUrl: 'notification' } as const;

export const NOTIFICATION_SCREEN = {
  NOTIFICATIONS: 'notification/notifications',
  NOTIFICATIONS_VORNA: 'notification/notifications-vorna',
  PRESENTATION: 'notification/notifications-presentation',
} as const;

export type NotificationParams = ParamsOf<
  typeof NOTIFICATION_SCREEN,
  {
    'notification/notifications-presentation': {
      /**
       * All three fields are optional but the object is not: `{}` is accepted, `undefined` isn't.
       */
      title?: string;
      description?: string;
      link?: string;
    };
  }
>;
