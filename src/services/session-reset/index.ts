import { createSignal, useSignal } from '@/services/signal';

const reset = createSignal();

/** Whatever holds data of the signed-in person gives here the function that forgets it. */
export const onSessionReset = reset.subscribe;

/** The same for a provider. */
export const useSessionReset = (forget: () => void) => useSignal(reset, forget);

/** Forgets the person who was signed in. Every sign-out and every new sign-in runs it. */
export const resetSession = () => reset.tell();
