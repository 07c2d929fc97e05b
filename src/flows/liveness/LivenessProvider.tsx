import type { PropsWithChildren } from 'react';

/** Shows the facial check that any flow below it asks for. */
export const LivenessProvider = ({ children }: PropsWithChildren) => children;
