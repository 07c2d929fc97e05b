import { pushMessaging } from '@/platform/push-messaging';
import type { PushMessage } from '@/records/pushMessage';
import type { PushTarget } from '@/routes';
import { within } from '@/services/timing';
import { getInAppState } from './inAppState';

/** The message is there at once; nobody hangs on it. */
const PATIENCE = 3_000;

/** The message whose notification opened the app, until it is used. */
let message: Promise<PushMessage | null | undefined> | undefined;

/** For the app's start, also when the app starts anew after a failure. */
export function readOpeningMessage(): void {
  const kept = message;
  message = within(PATIENCE, pushMessaging.getOpeningMessage())
    .catch(() => null)
    .then((read) => read ?? kept);
}

/**
 * What the message adds to the home that opens now for the person with this card. It is used once;
 * a message for another card waits for the person of that card.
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
