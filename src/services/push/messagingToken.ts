import { network } from '@/platform/network';
import { pushMessaging } from '@/platform/push-messaging';
import { getItem, removeItem, setItem } from '@/services/storage';
import { within } from '@/services/timing';

/** Stored while an old token still has to be deleted, which is not possible without a connection. */
const OUTDATED = 'messaging_token_outdated';

/** Stores the profile id of the last person who signed in. The token brings this person's messages. */
const OWNER = 'messaging_token_owner';

/** After this time the app goes on with the old token, until it is online or starts again. */
const PATIENCE = 3_000;

let isOutdated = false;
let removal: Promise<unknown> | undefined;
let stopWaiting: (() => void) | undefined;

/** Deletes the token, so that the last person's messages no longer reach the phone. Runs in the background. */
export function dropMessagingToken(): void {
  removal ??= within(PATIENCE, remove())
    .catch(waitForConnection)
    .finally(() => {
      removal = undefined;
    });
}

/** Called at each sign-in. If somebody else signed in before, deletes their token. Never throws. */
export async function claimMessagingToken(profileId: string): Promise<void> {
  try {
    if ((await getItem(OWNER)) === profileId) return;
    dropMessagingToken();
    await setItem(OWNER, profileId);
  } catch {
    // The next sign-in tries again.
  }
}

/** Gives the token by which messages reach this phone. First tries to delete an earlier session's token. */
export async function getMessagingToken(): Promise<string> {
  if (isOutdated || (await getItem(OUTDATED))) dropMessagingToken();
  await removal;
  // A signed-in person keeps the token, even if it is still the old one. While nobody is signed in, as at
  // the app's start, the old token is still deleted as soon as there is a connection.
  if (await getItem('token')) stopWaiting?.();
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
