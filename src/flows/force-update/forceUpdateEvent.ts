import { createSignal } from '@/services/signal';

/** Told when this copy of the app is too old to go on. */
export const forceUpdateEvent = createSignal();
