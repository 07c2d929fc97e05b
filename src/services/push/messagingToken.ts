import { network } from '@/platform/network';
import { pushMessaging } from '@/platform/push-messaging';
import { getItem, removeItem, setItem } from '@/services/storage';
import { within } from '@/services/timing';

/** Stored while a given-up token is still in force, as it stays without a connection. */
const OUTDATED = 'messaging_token_outdated';

/** The stored profile id of the last person who has signed in: the token brings their messages. */
const OWNER = 'messaging_token_owner';

/** Beyond it the old token has to do, until the connection is back or the app starts anew. */
const PATIENCE = 3_000;

let isOutdated = false;
let removal: Promise<unknown> | undefined;
let stopWaiting: (() => void) | undefined;

/** After a sign-out no message for that person may reach the phone. Nobody has to wait for it. */
export function dropMessagingToken(): void {
  removal ??= within(PATIENCE, remove())
    .catch(waitForConnection)
    .finally(() => {
      removal = undefined;
    });
}

/** For each sign-in: the messages of somebody else who has used the phone before end. Never fails. */
export async function claimMessagingToken(profileId: string): Promise<void> {
  try {
    if ((await getItem(OWNER)) === profileId) return;
    dropMessagingToken();
    await setItem(OWNER, profileId);
  } catch {
    // The next sign-in tries again.
  }
}

/** The token under which messages reach this phone; never knowingly one of an earlier session. */
export async function getMessagingToken(): Promise<string> {
  if (isOutdated || (await getItem(OUTDATED))) dropMessagingToken();
  await removal;
  // Whatever token is in force from now on belongs to whoever has just asked for one.
  stopWaiting?.();
  return pushMessaging.getToken();
}

function waitForConnection() {
  stopWaiting?.();
  let wasOffline = false;
  const unsubscribe = network.subscribe(({ isConnected }) => {
    if (!isConnected) wasOffline = true;
    else if (wasOffline) {
      stopWaiting?.();
      dropMessagingToken();
    }
  });
  stopWaiting = () => {
    stopWaiting = undefined;
    unsubscribe();
  };
}

async function remove() {
  isOutdated = true;
  await setItem(OUTDATED, 'true').catch(() => undefined);
  await pushMessaging.deleteToken();
  isOutdated = false;
  await removeItem(OUTDATED);
}
