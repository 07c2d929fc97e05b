import { pushMessaging } from '@/platform/push-messaging';
import type { PushMessage } from '@/records/pushMessage';
import type { PushTarget } from '@/routes';
import { getItem, setItem } from '@/services/storage';
import { within } from '@/services/timing';
import { getInAppState } from './inAppState';

/** The phone usually gives the message at once. After this time the app goes on without it. */
const PATIENCE = 3_000;

/** Stores the ids of the messages that were used last. Sign-outs keep this entry. */
const USED = 'opening_messages_used';
const IDS_KEPT = 20;

/** The message whose notification opened the app. Undefined once it has been used. */
let message: Promise<PushMessage | null | undefined> | undefined;

/** Reads the message that opened the app. A second start after a failure keeps the first message. */
export function readOpeningMessage(): void {
  const kept = message;
  message = within(PATIENCE, pushMessaging.getOpeningMessage())
    .catch(() => null)
    .then((read) => read ?? kept);
}

/**
 * Gives the home the screen that the message leads to. Each message is used only once. A message for
 * another card is kept until the person with that card signs in.
 */
export async function takeOpeningTarget(
  cardNumber: string | null | undefined,
): Promise<PushTarget | undefined> {
  const notification = await message;
  const addressee = notification?.data?.cardNumber;
  if (addressee && addressee !== cardNumber) return undefined;
  message = undefined;
  if (await wasUsed(notification?.messageId)) return undefined;
  return getInAppState({ notification, isVorna: true }).routes[0].params.params;
}

/**
 * Whether the message was used at an earlier start; stores that it is used now. Android gives the same
 * message again whenever the app is started from the recent apps.
 */
async function wasUsed(messageId: string | undefined): Promise<boolean> {
  if (!messageId) return false;
  let isUsed = false;
  try {
    const used = (await getItem(USED))?.split(' ') ?? [];
    isUsed = used.includes(messageId);
    const others = used.filter((id) => id !== messageId);
    await setItem(USED, [messageId, ...others].slice(0, IDS_KEPT).join(' '));
  } catch {
    // It's better to open a message twice than never.
  }
  return isUsed;
}
