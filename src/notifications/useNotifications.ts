import { useMemo } from 'react';
import { loadSchemas, NotificationSchema } from '@/database';
import { useNotificationsState } from './NotificationsState';
import { notificationsParse } from './notificationsParse';
import { listNotifications } from './store';
import type { NotificationsStateActions } from './types';

/** Lets the app's navigator start the listening that keeps the notifications state up to date. */
export const useNotifications = () => {
  const [, actions] = useNotificationsState();
  return useMemo(
    () => ({
      doStartToListenNotifications: () => {
        listen(actions);
      },
    }),
    [actions],
  );
};

let stopListening: (() => void) | undefined;

/** Lasts as long as the process; a second start takes the place of the first. */
const listen = async (actions: NotificationsStateActions) => {
  const load = async () =>
    actions.saveDeviceNotifications({
      notifications: notificationsParse(await listNotifications()),
    });

  // Only the first load shows as loading: later ones follow a change, under a list that is in use.
  actions.updateLoadingState({ loading: true });
  try {
    const database = await loadSchemas();
    stopListening?.();
    stopListening = database.addListener(NotificationSchema, load);
    await load();
  } catch {
    // Without a database there is nothing to list.
  } finally {
    actions.updateLoadingState({ loading: false });
  }
};
