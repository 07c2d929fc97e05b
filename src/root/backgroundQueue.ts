import type { PushMessage } from '@/platform/push-messaging';
import { getItem, removeItem, setItem } from '@/services/storage';

/** A push message that came while the app was closed, kept until the next start. */
type QueuedNotification = {
  uuid?: string;
  messageId?: string;
  data: PushMessage['data'] | null;
  notification: PushMessage['notification'] | null;
  receivedAt: number;
};

const KEY = '@notifications_queue_v1';
const CAPACITY = 50;

/** Keeps the message; when the store fails the message is lost, and no one is told. */
export const enqueueBackgroundNotification = (message?: PushMessage | null): Promise<void> =>
  inTurn(async () => {
    const record = normalizeNotification(message);
    if (!record) return;
    const queue = [...toList(await getItem(KEY)), record];
    await setItem(KEY, JSON.stringify(queue.slice(-CAPACITY)));
  }).catch(() => undefined);

/**
 * Takes the queue out of the store and hands it on, oldest first. The read is this function's
 * first request to the store, so that it comes before the clear of a cold start.
 */
export async function drainBackgroundNotifications(
  handler?: (record: QueuedNotification) => Promise<unknown>,
): Promise<QueuedNotification[]> {
  const queue = await inTurn(take).catch(() => []);
  if (!handler) return queue;
  for (const record of queue) {
    try {
      await handler(record);
    } catch {
      // This record is lost; the others are not.
    }
  }
  return queue;
}

function normalizeNotification(message?: PushMessage | null): QueuedNotification | undefined {
  if (!message) return undefined;
  const { uuid, messageId, data = null, notification = null } = message;
  return { uuid, messageId, data, notification, receivedAt: Date.now() };
}

function safeParse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return [];
  }
}

async function take(): Promise<QueuedNotification[]> {
  const stored = await getItem(KEY);
  if (!stored) return [];
  await removeItem(KEY);
  return toList(stored);
}

function toList(stored: string | null): QueuedNotification[] {
  const value = stored ? safeParse(stored) : [];
  return Array.isArray(value) ? value : [];
}

let last: Promise<unknown> = Promise.resolve();

/** One change of the queue after the other: two at once would lose a message. */
function inTurn<Result>(change: () => Promise<Result>): Promise<Result> {
  const next = last.then(change);
  last = next.catch(() => undefined);
  return next;
}
