import { useEffect } from 'react';

type Reset = () => void;

const resets = new Set<Reset>();

/** Whatever holds data of the signed-in person gives here the function that forgets it. */
export function onSessionReset(reset: Reset): () => void {
  resets.add(reset);
  return () => {
    resets.delete(reset);
  };
}

/** The same for a provider; the function has to stay the same between renders. */
export const useSessionReset = (reset: Reset): void =>
  useEffect(() => onSessionReset(reset), [reset]);

/** Forgets the person who was signed in. Every sign-out and every new sign-in runs it. */
export function resetSession(): void {
  for (const reset of resets) reset();
}
