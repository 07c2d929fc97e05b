/*
 * Describes a stored push message and the two records embedded in it. Both may be empty, and the
 * card number inside the data is indexed for filters.
 */
import { getDateWithAddDays } from '@/services/dates';
import { boolean, date, integer, optional, text, withDefault, withNewDefault } from '../fields';
import { defineSchema, embedded } from '../schema';

export const NotificationMessageSchema = defineSchema({
  name: 'NotificationMessage',
  fields: { body: text(), title: text() },
});

/**
 * These defaults apply only when a data object is given; without one, `data` stays null. The
 * expiry is calculated anew for each object that leaves it out.
 */
export const NotifiationDataSchema = defineSchema({
  name: 'NotifiationData',
  fields: {
    screen: optional(text()),
    link: optional(text()),
    authorizationNumber: withDefault(integer(), 0),
    sequencialNumber: withDefault(integer(), 0),
    cardNumber: optional(text()),
    expires_in: withNewDefault(date(), () => getDateWithAddDays(5)),
  },
});

/** A push message that reached the device. */
export const NotificationSchema = defineSchema({
  name: 'Notification',
  primaryKey: 'uuid',
  indexes: ['data.cardNumber'],
  fields: {
    uuid: text(),
    data: optional(embedded(NotifiationDataSchema)),
    notification: optional(embedded(NotificationMessageSchema)),
    open: withDefault(boolean(), false),
    read: withDefault(boolean(), false),
    created_at: withNewDefault(date(), () => new Date()),
  },
});
