import { pushMessaging } from '@/platform/push-messaging';
import type { PushMessage } from '@/records/pushMessage';
import type { PushTarget } from '@/routes';
import { onSessionReset } from '@/services/session-reset';
import { within } from '@/services/timing';
import { getInAppState } from './inAppState';

/** The message is there at once; nobody hangs on it. */
const PATIENCE = 3_000;

/** The message whose notification opened the app, until it is used. */
let message: Promise<PushMessage | null | undefined> | undefined;
let hasOwner = false;

/** For the app's start. */
export function readOpeningMessage(): void {
  message = within(PATIENCE, pushMessaging.getOpeningMessage()).catch(() => null);
  hasOwner = false;
}

/** Whoever signs in first after the opening is the one whom the message is for. */
export function claimOpeningMessage(): void {
  hasOwner = true;
}

/** What the message adds to the home that opens now; once, and nothing for anybody else. */
export async function takeOpeningTarget(isVorna = true): Promise<PushTarget | undefined> {
  const taken = message;
  message = undefined;
  return getInAppState({ notification: await taken, isVorna }).routes[0].params.params;
}

/** For a way to the home that shows nothing else. */
export function dropOpeningMessage(): void {
  message = undefined;
}

onSessionReset(() => {
  if (hasOwner) message = undefined;
});
