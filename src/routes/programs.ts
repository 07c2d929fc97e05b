import type { ParamsOf } from './params';

export const PROGRAMS_SCREEN = {
  PROGRAMS: 'programs/index',
  ACTIVY: 'programs/activy-form',
  SUCCESS: 'programs/success-activation',
} as const;

/** What a push message may open. */
export const PROGRAMS_FROM_PUSH = [PROGRAMS_SCREEN.PROGRAMS] as const;

export type ProgramsParams = ParamsOf<typeof PROGRAMS_SCREEN>;
