import { onSessionReset } from '@/services/session-reset';
import { createSignal } from '@/services/signal';
import type { SendingStage } from './sendRefund';

type Turn = { stage: SendingStage };

let current: Turn | undefined;
const changed = createSignal();

/** The app's one sending at a time, which ends with the session. */
export const sending = {
  stage: () => current?.stage,

  subscribe: changed.subscribe,

  /** Nothing while another one runs. */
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
      /** Gives whether the session has lasted so long. */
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
