export { createNotificationMock } from './createNotificationMock';
export { NotificationsStateProvider, useNotificationsState } from './NotificationsState';
export {
  deleteNotifications,
  type IncomingNotification,
  listNotifications,
  markAllRead,
  markAsOpen,
  markAsOpenAndRead,
  saveNotification,
} from './store';
export type * from './types';
export { useNotifications } from './useNotifications';
