import {
  NotificationSchema,
  type ObjectDatabase,
  type RecordOf,
  save,
  update,
  withDatabase,
  write,
} from '@/services/database';
import { getDateWithAddDays, parseTimeStampInDate } from '@/services/dates';
import { uuid } from '@/services/text';

export type StoredNotification = RecordOf<typeof NotificationSchema>;

type Numeric = string | number;

/** A push message that has just arrived, or that was kept while the app was closed. */
export type IncomingNotification = {
  readonly uuid?: string;
  readonly messageId?: string;
  readonly data?: {
    readonly screen?: string;
    readonly link?: string;
    readonly cardNumber?: string;
    /** When the message expires, in seconds since the Unix epoch. */
    readonly ttl?: Numeric;
    readonly authorizationNumber?: Numeric;
    readonly sequencialNumber?: Numeric;
  } | null;
  readonly notification?: { readonly title?: string; readonly body?: string } | null;
};

type Named = { readonly uuid: string };

const DAYS_TO_LIVE = 5;

/**
 * Stores a message, without waiting until it is written. If the message is already stored, it stays
 * marked as read or opened.
 */
export const saveNotification = async (message?: IncomingNotification | null): Promise<void> => {
  if (!message) return;
  const { data, notification } = message;
  const record = {
    uuid: message.uuid || message.messageId || uuid(),
    created_at: new Date(),
    data: data && {
      screen: data.screen,
      link: data.link,
      cardNumber: data.cardNumber,
      authorizationNumber: toInteger(data.authorizationNumber),
      sequencialNumber: toInteger(data.sequencialNumber),
      expires_in: expiryOf(data.ttl),
    },
    notification: notification && {
      title: notification.title ?? '',
      body: notification.body ?? '',
    },
  };
  void save(NotificationSchema, record);
};

/** The messages that have not expired, newest first. */
export const listNotifications = async (): Promise<readonly StoredNotification[]> =>
  (await withDatabase((database) => findNotifications(database))) ?? [];

/** The same as `listNotifications`, or only the messages with the given ids. Throws if reading fails. */
export const findNotifications = async (
  database: ObjectDatabase,
  uuids?: readonly string[],
): Promise<readonly StoredNotification[]> => {
  const found = await database.find(NotificationSchema, {
    filter: uuids ? 'uuid IN $1 AND data.expires_in >= $0' : 'data.expires_in >= $0',
    values: [new Date(), uuids ?? null],
  });
  return found.sort(newestFirst);
};

/** Sorts the newest first. Messages of the same moment are sorted by id, so that their order never changes. */
export const newestFirst = (one: StoredNotification, other: StoredNotification) =>
  other.created_at.getTime() - one.created_at.getTime() || (one.uuid < other.uuid ? 1 : -1);

export const markAllRead = async (cardNumber?: string | null): Promise<void> => {
  if (!cardNumber) return;
  const unread = { filter: 'data.cardNumber = $0 AND read = $1', values: [cardNumber, false] };
  await write((writer) => writer.update(NotificationSchema, unread, { read: true }));
};

export const deleteNotifications = async (uuids?: readonly string[]): Promise<void> => {
  if (!uuids?.length) return;
  const chosen = { filter: 'uuid IN $0', values: [uuids] };
  await write((writer) => writer.remove(NotificationSchema, chosen));
};

/** Marks a message as opened, unless it has expired. */
export const markAsOpen = async ({ uuid: key }: Named): Promise<void> => {
  const live = { filter: 'uuid = $0 AND data.expires_in >= $1', values: [key, new Date()] };
  await write((writer) => writer.update(NotificationSchema, live, { open: true }));
};

/** Marks a message as opened and read, even if it has expired. */
export const markAsOpenAndRead = async ({ uuid: key }: Named): Promise<void> => {
  await update(NotificationSchema, key, { open: true, read: true });
};

/** Gives 0 if the value is no whole number. That does no harm, because nothing reads these numbers. */
const toInteger = (value?: Numeric) => {
  const number = Number(value);
  return Number.isSafeInteger(number) ? number : 0;
};

const expiryOf = (ttl?: Numeric) => {
  const given = parseTimeStampInDate(ttl);
  return given && !Number.isNaN(given.getTime()) ? given : getDateWithAddDays(DAYS_TO_LIVE);
};
