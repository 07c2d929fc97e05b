import type { ColorRole } from './palette';

const ROLES = ['primary', 'secondary', 'error', 'accent'] as const satisfies readonly ColorRole[];

/** Tells people in a list apart by colour; from the fifth on there is none left. */
export const getColor = (position: number): (typeof ROLES)[number] | undefined => ROLES[position];
