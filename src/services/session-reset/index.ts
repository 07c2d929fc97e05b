import { createSignal, useSignal } from '@/services/signal';

export { cancelRequests, inSession, untilCancelled, watchRequests } from './requests';

const reset = createSignal();

/** Code that keeps data of the signed-in person registers here a function that deletes them. */
export const onSessionReset = reset.subscribe;

/** Registers the function for as long as the component is mounted. */
export const useSessionReset = (forget: () => void) => useSignal(reset, forget);

/** Calls all registered functions. Every sign-out and every new sign-in does so. */
export const resetSession = () => reset.tell();
