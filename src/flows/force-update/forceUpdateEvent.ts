import { createSignal } from '@/services/signal';

/** Sent when this version of the app is too old to be used. */
export const forceUpdateEvent = createSignal();
