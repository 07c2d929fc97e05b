import { onSessionReset } from '@/services/session-reset';
import { createSignal } from '@/services/signal';

let ids: readonly string[] = [];
const changed = createSignal();

const change = (next: readonly string[]) => {
  ids = next;
  changed.tell();
};

/** The prescriptions that were removed. A list that was asked for before the removal still has them. */
export const removedIds = {
  current: () => ids,
  subscribe: changed.subscribe,
  add: (id: string) => change([...ids, id]),
};

onSessionReset(() => change([]));
