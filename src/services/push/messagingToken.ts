import { pushMessaging } from '@/platform/push-messaging';
import { createSignal } from '@/services/signal';
import { getItem, removeItem, setItem } from '@/services/storage';
import { within } from '@/services/timing';

const TOKEN = 'fcm_token';
/** Stored while an old token still has to be deleted, which is not possible without a connection. */
const OUTDATED = 'messaging_token_outdated';
/** Stores the profile id of the last person who signed in. The token brings this person's messages. */
const OWNER = 'messaging_token_owner';

/** After this time the app goes on without the token, which is stored as soon as it comes. */
const PATIENCE = 3_000;

/** How many milliseconds after a failed deletion the next try follows, also without a connection. */
const RETRY_TIME = 30_000;

const changed = createSignal();
/** Calls the listener whenever another token has been stored. */
export const onMessagingToken = changed.subscribe;

let removal: Promise<void> | undefined;
let removals = 0;
let nextTry: ReturnType<typeof setTimeout> | undefined;
let stopFollowing: (() => void) | undefined;

/** Deletes the token, so that the last person's messages no longer reach the phone. Runs in the background. */
export function dropMessagingToken(): void {
  clearTimeout(nextTry);
  removal ??= remove()
    .catch(() => {
      nextTry = setTimeout(replaceMessagingToken, RETRY_TIME);
    })
    .finally(() => {
      removal = undefined;
    });
}

function replaceMessagingToken() {
  dropMessagingToken();
  void loadMessagingToken();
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

/**
 * Stores the token by which messages reach this phone, also when it changes. Stores "error" if there is
 * none. First tries to delete an earlier session's token.
 */
export async function loadMessagingToken(): Promise<void> {
  await within(PATIENCE, load());
}

async function load() {
  let isKnown = false;
  const keep = (token: string) => {
    isKnown = true;
    return store(token);
  };
  try {
    stopFollowing?.();
    // A newly installed app on iOS gets its token a moment later.
    stopFollowing = pushMessaging.onTokenRefresh(keep);
    if (await getItem(OUTDATED)) dropMessagingToken();
    await keep(await getToken());
  } catch {
    if (!isKnown) await store('error');
  }
}

/** Gives a token that was not deleted on its way. If the old token can't be deleted, gives the old one. */
async function getToken(): Promise<string> {
  await removal;
  const removalsBefore = removals;
  const token = await pushMessaging.getToken();
  return removals === removalsBefore ? token : getToken();
}

async function store(token: string) {
  try {
    if ((await getItem(TOKEN)) === token) return;
    await setItem(TOKEN, token);
    changed.tell();
  } catch {
    // The next start tries again.
  }
}

async function remove() {
  removals += 1;
  await setItem(OUTDATED, 'true').catch(() => undefined);
  await pushMessaging.deleteToken();
  await removeItem(OUTDATED);
}
