import { loadSchemas, NotificationSchema } from '@/services/database';
import { notificationsParse } from './notificationsParse';
import { listNotifications, newestFirst, type StoredNotification } from './store';
import type { NotificationsStateActions } from './types';

let stopListening: (() => void) | undefined;

/** Lasts as long as the process; a second start takes the place of the first. */
export const listen = async ({
  saveDeviceNotifications,
  updateLoadingState,
}: NotificationsStateActions) => {
  let records: readonly StoredNotification[] = [];
  const show = (current: readonly StoredNotification[]) => {
    records = current;
    saveDeviceNotifications({ notifications: notificationsParse(current) });
  };

  const read = async (load: () => Promise<readonly StoredNotification[]>) => {
    updateLoadingState({ loading: true });
    try {
      show(await load());
    } catch {
      // Without a database there is nothing to list.
    } finally {
      updateLoadingState({ loading: false });
    }
  };

  // There may be thousands: after the first load only what has changed is read again.
  const readChanges = (uuids: readonly string[]) =>
    read(async () => {
      const changed = await listNotifications(uuids);
      return withChanges(records, new Set(uuids), changed);
    });

  await read(async () => {
    const database = await loadSchemas();
    stopListening?.();
    stopListening = database.addListener(NotificationSchema, readChanges);
    return listNotifications();
  });
};

const withChanges = (
  records: readonly StoredNotification[],
  uuids: ReadonlySet<string>,
  changed: readonly StoredNotification[],
) => {
  const now = new Date();
  const unchanged = records.filter(
    ({ uuid, data }) => !uuids.has(uuid) && data && data.expires_in >= now,
  );
  return [...unchanged, ...changed].sort(newestFirst);
};
