import { createSignal, useSignal } from '@/services/signal';

export { cancelRequests, inSession, untilCancelled, watchRequests } from './requests';

const reset = createSignal();

/** Code that keeps data of the signed-in person registers here a function that deletes them. */
export const onSessionReset = reset.subscribe;

/** Registers the function for as long as the component is mounted. */
export const useSessionReset = (forget: () => void) => useSignal(reset, forget);

/** Calls all registered functions: at each sign-out and sign-in, and when another profile is chosen. */
export const resetSession = () => reset.tell();
