import type { Navigation } from '@/services/navigation';
import { createSignal } from '@/services/signal';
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

/** Between the flows that need a facial check and the one place that shows it. */
export const livenessEvent = {
  livenessOpened: createSignal<LivenessOpening>(),
  livenessStatus: createSignal<LivenessStatus>(),
};
