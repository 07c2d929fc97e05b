import type { PushMessage } from '@/platform/push-messaging';
import { getItem, removeItem, setItem } from '@/services/storage';

/** A push message that came while the app was in the background or closed, kept until the app runs. */
type QueuedNotification = {
  uuid?: string;
  messageId?: string;
  data: PushMessage['data'] | null;
  notification: PushMessage['notification'] | null;
  receivedAt: number;
};

type Receiver = (record: QueuedNotification) => Promise<unknown>;

/** Sign-outs keep this entry. */
const KEY = '@notifications_queue_v1';
const CAPACITY = 50;

/** Gets the messages while the app runs. */
let receiver: Receiver | undefined;

/** Stores the message until the app runs. If the store fails, the message is lost without an error. */
export async function enqueueBackgroundNotification(message?: PushMessage | null): Promise<void> {
  await inTurn(async () => {
    const record = normalizeNotification(message);
    if (!record) return;
    const queue = [...toList(await getItem(KEY)), record];
    await setItem(KEY, JSON.stringify(queue.slice(-CAPACITY)));
  }).catch(() => undefined);
  if (receiver) await drainBackgroundNotifications(receiver);
}

/**
 * Passes on the stored messages, and from now on each new message at once. Gives a function that ends
 * this.
 */
export function receiveBackgroundNotifications(handler: Receiver): () => void {
  receiver = handler;
  void drainBackgroundNotifications(handler);
  return () => {
    receiver = undefined;
  };
}

/** Empties the queue and passes on its messages, the oldest first. */
export async function drainBackgroundNotifications(
  handler?: Receiver,
): Promise<QueuedNotification[]> {
  const queue = await inTurn(take).catch(() => []);
  if (!handler) return queue;
  for (const record of queue) {
    try {
      await handler(record);
    } catch {
      // Only this message is lost; the next ones are still passed on.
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

/** Runs the changes of the queue one after the other, because two at once would lose a message. */
function inTurn<Result>(change: () => Promise<Result>): Promise<Result> {
  const next = last.then(change);
  last = next.catch(() => undefined);
  return next;
}
