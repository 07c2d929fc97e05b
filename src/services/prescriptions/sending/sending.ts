import { reportFailure } from '@/services/analytics';
import { onSessionReset } from '@/services/session-reset';
import { createSignal } from '@/services/signal';
import { filterPrescriptionsNotSent, findWaiting } from '../lists';
import type { PrescriptionRecord } from '../PrescriptionStore';
import { type Outcome, type Shipment, sendPrescriptions } from './sendPrescriptions';

export type Ending = Outcome & {
  /** Whether more pictures wait: they failed or were taken during the run. */
  readonly hasLeft: boolean;
};

export type Sending = Shipment & {
  /** The result; undefined if the session ended before. */
  readonly outcome: Promise<Ending | undefined>;
};

let current: Sending | null = null;
/** The pictures on the summary that is on the screen. Undefined if none is. */
let shown: readonly PrescriptionRecord[] | undefined;
let session = new AbortController();
const changed = createSignal();

/**
 * Sends prescriptions, one shipment at a time. It goes on if the user leaves the screen. It ends with
 * the session; pictures that are not sent by then wait for the next time.
 */
export const sending = {
  current: () => current,

  /** The current session. Read it as soon as the button is pressed, before any `await`. */
  session: () => session.signal,

  subscribe: changed.subscribe,

  /** Says that a summary with these pictures is on the screen, until the returned function is called. */
  show(listed: readonly PrescriptionRecord[]) {
    shown = listed;
    return () => {
      if (shown === listed) shown = undefined;
    };
  },

  shown: () => shown,

  /** Starts to send. Gives null if another shipment runs or if the shipment's session has ended. */
  start(shipment: Shipment): Sending | null {
    if (current || shipment.session.aborted) return null;
    const started = { ...shipment, outcome: run(shipment) };
    change(started);
    return started;
  },
};

async function run(shipment: Shipment): Promise<Ending | undefined> {
  const outcome = await sendPrescriptions(shipment).catch((failure) => {
    reportFailure(failure);
    return { sent: 0, failed: shipment.records.length, unbound: 0 };
  });
  const left = filterPrescriptionsNotSent(await findWaiting(shipment.sender, shipment.sale));
  if (shipment.session.aborted) return undefined;
  change(null);
  return { ...outcome, hasLeft: left.length > 0 };
}

function change(next: Sending | null) {
  current = next;
  changed.tell();
}

onSessionReset(() => {
  session.abort();
  session = new AbortController();
  change(null);
});
