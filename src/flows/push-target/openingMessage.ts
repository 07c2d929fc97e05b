import { pushMessaging } from '@/platform/push-messaging';
import type { PushMessage } from '@/records/pushMessage';
import type { PushTarget } from '@/routes';
import { within } from '@/services/timing';
import { getInAppState } from './inAppState';

/** The phone usually gives the message at once. After this time the app goes on without it. */
const PATIENCE = 3_000;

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
  return getInAppState({ notification, isVorna: true }).routes[0].params.params;
}
