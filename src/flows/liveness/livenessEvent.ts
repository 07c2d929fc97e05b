import type { Navigation } from '@/services/navigation';
import { settings } from '@/settings';
import type { CreateLivenessDto, LivenessStatus } from './types';

/**
 * What a flow asks to be checked. Its navigation leads out, signed out, when the person leaves after a
 * failure; a flow without one sees to that by itself.
 */
export type LivenessOpening = CreateLivenessDto & { navigation?: Pick<Navigation, 'reset'> };

export const LivenessEvents = {
  OpenedEvent: 'livenessOpened',
  VerifyStatus: 'livenessStatus',
  /** Comes from the liveness service, which also names it. */
  SocketResult: settings.LIVENESS_RESULT_EVENT,
} as const;

type Payloads = { livenessOpened: LivenessOpening; livenessStatus: LivenessStatus };
type Listeners = { [Event in keyof Payloads]: Set<(payload: Payloads[Event]) => void> };

const listeners: Listeners = { livenessOpened: new Set(), livenessStatus: new Set() };

/** Between the flows that need a facial check and the one place that shows it. */
export const livenessEvent = {
  listen<Event extends keyof Payloads>(event: Event, listener: (payload: Payloads[Event]) => void) {
    listeners[event].add(listener);
    return () => {
      listeners[event].delete(listener);
    };
  },
  emit<Event extends keyof Payloads>(event: Event, payload: Payloads[Event]) {
    for (const listener of [...listeners[event]]) listener(payload);
  },
};
