import type { Navigation } from '@/services/navigation';
import { createSignal } from '@/services/signal';
import { settings } from '@/settings';
import type { CreateLivenessDto, LivenessStatus } from './types';

/**
 * The request for a facial check. If `navigation` is given, a person who leaves after a failure is signed
 * out and led to the welcome. Without it the caller has to do that.
 */
export type LivenessOpening = CreateLivenessDto & { navigation?: Pick<Navigation, 'reset'> };

export const LivenessEvents = {
  OpenedEvent: 'livenessOpened',
  VerifyStatus: 'livenessStatus',
  /** The event that the liveness service sends with the result. */
  SocketResult: settings.LIVENESS_RESULT_EVENT,
} as const;

/** Connects the features that need a facial check with the provider that shows it. */
export const livenessEvent = {
  livenessOpened: createSignal<LivenessOpening>(),
  livenessStatus: createSignal<LivenessStatus>(),
};
