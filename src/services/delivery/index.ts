import { graphQLErrorsOf, LONGEST_REQUEST } from '@/services/graphql';
import { watchRequests } from '@/services/session-reset';
import { wait } from '@/services/timing';

// A request for money must arrive only once, but the gateways take a repeated request for a new one. If
// the answer is missing, the app therefore looks into the gateway's list, and says how the request has
// ended only when it knows. Until then it sends no other one.

/** The gateway may still be working on a request for this long after it was sent. */
const LONGEST_WORK = 60_000;
const PAUSE = 5_000;

interface Search<Arrived> {
  /**
   * Looks in the gateway's list for the request that was sent at this time. Gives undefined if the list
   * doesn't have it, and fails if the list can't be loaded.
   */
  look: (sentAt: number) => Promise<Arrived | undefined>;
  /** Notes that the request that was sent at this time has not arrived. */
  forget: (sentAt: number) => Promise<unknown>;
}

interface Delivery<Arrived> extends Search<Arrived> {
  /** Notes on the phone that the request is sent at this time. If this fails, it isn't sent. */
  note: (sentAt: number) => Promise<unknown>;
  /** Sends the request. Gives undefined if the answer doesn't say that it has arrived. */
  send: () => Promise<Arrived | undefined>;
}

/**
 * Sends a request. Gives undefined if it has certainly not arrived. Fails if nobody knows: the note then
 * stays, and `findOutcome` has to be called before anything else is sent.
 */
export async function deliver<Arrived>({
  note,
  send,
  ...search
}: Delivery<Arrived>): Promise<Arrived | undefined> {
  const hasLeft = watchRequests();
  const begunAt = Date.now();
  await note(begunAt);
  failIf(hasLeft());
  try {
    const arrived = await send();
    if (arrived !== undefined) return arrived;
  } catch (failure) {
    if (isRefusal(failure)) {
      await search.forget(begunAt);
      return undefined;
    }
  }
  failIf(hasLeft());
  // A phone that falls asleep during the request may send it only when it wakes up. Its clock may also have
  // been put back.
  const now = Date.now();
  const sentAt = Math.min(Math.max(begunAt, now - LONGEST_REQUEST), now);
  if (sentAt !== begunAt) await note(sentAt);
  return findOutcome(sentAt, search);
}

/**
 * Finds out what has become of a request whose answer is missing. Looks for it until the gateway can't be
 * working on it any more. Gives undefined if it has certainly not arrived. Fails if `look` fails, and if
 * the person signs out: the next person's list doesn't have the request.
 */
export async function findOutcome<Arrived>(
  sentAt: number,
  { look, forget }: Search<Arrived>,
): Promise<Arrived | undefined> {
  const hasLeft = watchRequests();
  // The absolute value, because the phone's clock may have been put back since. `performance.now` goes on
  // evenly if the clock is put right during the search, for example when the phone is online again.
  const end = performance.now() + LONGEST_WORK - Math.abs(Date.now() - sentAt);
  for (;;) {
    const isLastLook = performance.now() > end;
    const arrived = await look(sentAt);
    if (arrived !== undefined) return arrived;
    if (isLastLook) {
      await forget(sentAt);
      return undefined;
    }
    await wait(PAUSE);
    failIf(hasLeft());
  }
}

/**
 * Finds a request in a gateway's list. `isRequest` says for each entry whether it is the request, and gives
 * undefined if nobody knows, because a field that decides has failed. If the request may be such an entry,
 * this function fails, as if the list could not be loaded.
 */
export function findEntry<Entry>(
  entries: readonly Entry[],
  isRequest: (entry: Entry) => boolean | undefined,
): Entry | undefined {
  const answers = entries.map(isRequest);
  if (!answers.includes(true) && answers.includes(undefined)) {
    throw new Error('An incomplete entry may be the request');
  }
  return entries[answers.indexOf(true)];
}

/**
 * Whether the gateway has refused the request. After any other failure it may have accepted it: 408 says
 * that the service behind it was too slow, and an error below the main field concerns only the answer.
 */
function isRefusal(failure: unknown) {
  const errors = graphQLErrorsOf(failure);
  return (
    errors.length > 0 &&
    errors.every(
      ({ statusCode = 500, path }) =>
        statusCode < 500 && statusCode !== 408 && !(Array.isArray(path) && path.length > 1),
    )
  );
}

function failIf(hasLeft: boolean) {
  if (hasLeft) throw new Error('The session has ended');
}
