/**
 * Names the programmes' routes, with literal types for typed navigation.
 */
export const PROGRAMS_SCREEN = {
  PROGRAMS: 'programs/index',
  ACTIVY: 'programs/activy-form',
  SUCCESS: 'programs/success-activation',
} as const;
