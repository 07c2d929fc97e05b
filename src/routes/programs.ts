import type { ParamsOf } from './params';

export const PROGRAMS_SCREEN = {
  PROGRAMS: 'programs/index',
  ACTIVY: 'programs/activy-form',
  SUCCESS: 'programs/success-activation',
} as const;

/** The keys of the programmes' tabs. */
export type ProgramsTab = 'programs' | 'produts' | 'benefits';

export type ProgramsParams = ParamsOf<
  typeof PROGRAMS_SCREEN,
  {
    /** With `activeModal`, the screen offers the registration each time the user returns to it. */
    'programs/index': { initialTab?: ProgramsTab; activeModal?: boolean } | undefined;
    'programs/success-activation': { programName: string };
  }
>;
