import type { ColorRole } from './palette';

const ROLES = ['primary', 'secondary', 'error', 'accent'] as const satisfies readonly ColorRole[];

/** The colour that marks a person in a list. Only the first four positions have one. */
export const getColor = (position: number): (typeof ROLES)[number] | undefined => ROLES[position];
