/*
 * Converts stored records to inbox items and remembers each item by its record object. Records
 * that `listen` carries over unchanged therefore keep their items, and only new record objects are
 * formatted.
 */
import { formatDate } from '@/services/dates';
import type { StoredNotification } from './store';
import type { NotificationItem } from './types';

/** Turns stored messages into items for the inboxes. The same record always gives the same item. */
export const notificationsParse = (
  records?: readonly StoredNotification[] | null,
): NotificationItem[] =>
  (records ?? []).map((record) => {
    const item = items.get(record) ?? toItem(record);
    items.set(record, item);
    return item;
  });

/**
 * Weak keys let an item be freed once its record is no longer used elsewhere.
 */
const items = new WeakMap<StoredNotification, NotificationItem>();

const toItem = ({
  uuid,
  data,
  notification,
  open,
  read,
  created_at,
}: StoredNotification): NotificationItem => ({
  uuid,
  title: notification?.title,
  description: notification?.body,
  screen: data?.screen,
  link: data?.link,
  createdAt: formatDate(created_at, 'DD/MM HH:MM'),
  expiresIn: formatDate(data?.expires_in, 'DD/MM HH:MM'),
  open,
  read,
  cardNumber: data?.cardNumber,
});
