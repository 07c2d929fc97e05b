import type { CurrentSale } from '@/records/purchase';
import { onSessionReset } from '@/services/session-reset';
import { createSignal } from '@/services/signal';
import { addError } from '../events';
import { filterPrescriptionsNotSent, findWaiting } from '../lists';
import { type Outcome, type Shipment, sendPrescriptions } from './sendPrescriptions';

export type Ending = Outcome & {
  /** There is more to send for the same purpose: it failed, or was taken meanwhile. */
  readonly hasLeft: boolean;
};

type Sending = {
  readonly sale: CurrentSale | null | undefined;
  /** Nothing when the session ended before it. */
  readonly outcome: Promise<Ending | undefined>;
};

let current: Sending | null = null;
let session = new AbortController();
const changed = createSignal();

/**
 * The app's one sending at a time. It goes on when its screen is left, and ends with the session:
 * what it had not sent by then goes on waiting.
 */
export const sending = {
  current: () => current,

  /** To be asked for at the press, before anything is waited for. */
  session: () => session.signal,

  subscribe: changed.subscribe,

  /** Null while another one runs, and once the session of the press is over. */
  start(shipment: Shipment): Sending | null {
    if (current || shipment.session.aborted) return null;
    const started = { sale: shipment.sale, outcome: run(shipment) };
    change(started);
    return started;
  },
};

async function run(shipment: Shipment): Promise<Ending | undefined> {
  const outcome = await sendPrescriptions(shipment).catch((failure) => {
    addError(failure);
    return { sent: 0, failed: shipment.records.length, unbound: 0 };
  });
  const left = filterPrescriptionsNotSent(await findWaiting(shipment.sender.cpf, shipment.sale));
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
