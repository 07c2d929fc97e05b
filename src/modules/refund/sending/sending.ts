import { onSessionReset } from '@/services/session-reset';
import { createSignal } from '@/services/signal';
import type { SendingStage } from './sendRefund';

type Turn = { stage: SendingStage };

let current: Turn | undefined;
const changed = createSignal();

/** Makes sure that only one refund is sent at a time. Ends with the session. */
export const sending = {
  stage: () => current?.stage,

  subscribe: changed.subscribe,

  /** Starts to send. Gives undefined if another refund is being sent. */
  begin() {
    if (current) return undefined;
    const turn: Turn = { stage: 'documents' };
    change(turn);
    const isOver = () => current !== turn;
    return {
      show(stage: SendingStage) {
        if (isOver() || turn.stage === stage) return;
        turn.stage = stage;
        change(turn);
      },
      /** Gives false if the session has ended meanwhile. */
      end() {
        if (isOver()) return false;
        change(undefined);
        return true;
      },
    };
  },
};

function change(next: Turn | undefined) {
  current = next;
  changed.tell();
}

onSessionReset(() => change(undefined));
