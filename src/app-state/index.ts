export {
  NotificationsStateProvider,
  useNotifications,
  useNotificationsState,
} from '@/notifications';
export { AppStateContext, AppStateProvider, useAppState } from './AppState';
export { RefundStateProvider, useRefundState } from './RefundState';
export type * from './types';
