import { loadSchemas, NotificationSchema } from '@/services/database';
import { notificationsParse } from './notificationsParse';
import { findNotifications, newestFirst, type StoredNotification } from './store';
import type { NotificationsStateActions } from './types';

let stopListening: (() => void) | undefined;

/** Keeps the notifications state up to date until the app ends. A second call replaces the first. */
export const listen = ({
  saveDeviceNotifications,
  updateLoadingState,
}: NotificationsStateActions) => {
  /** The messages that were read last. Undefined after a failure, so that the next change reads all again. */
  let records: readonly StoredNotification[] | undefined;

  const read = async (load: () => Promise<readonly StoredNotification[]>) => {
    updateLoadingState({ loading: true });
    try {
      records = await load();
      saveDeviceNotifications({ notifications: notificationsParse(records) });
    } catch {
      records = undefined;
    } finally {
      updateLoadingState({ loading: false });
    }
  };

  const readAll = async () => {
    const database = await loadSchemas();
    stopListening?.();
    stopListening = database.addListener(NotificationSchema, readChanges);
    return findNotifications(database);
  };

  // There may be thousands of messages, so later only the changed messages are read.
  // Each read adds to the result of the read before it, so it has to wait for that result.
  const readChanges = (uuids: readonly string[]) => {
    last = last.then(() =>
      read(async () => {
        const database = await loadSchemas();
        if (!records) return findNotifications(database);
        return withChanges(records, uuids, await findNotifications(database, uuids));
      }),
    );
  };

  let last = read(readAll);
};

const withChanges = (
  records: readonly StoredNotification[],
  uuids: readonly string[],
  changed: readonly StoredNotification[],
) => {
  const now = new Date();
  const replaced = new Set(uuids);
  const unchanged = records.filter(
    ({ uuid, data }) => !replaced.has(uuid) && data && data.expires_in >= now,
  );
  return [...unchanged, ...changed].sort(newestFirst);
};
