import type { ParamsOf } from './params';

export const PROGRAMS_SCREEN = {
  PROGRAMS: 'programs/index',
  ACTIVY: 'programs/activy-form',
  SUCCESS: 'programs/success-activation',
} as const;

/** The tabs of the programmes, by the keys that open them. */
export type ProgramsTab = 'programs' | 'produts' | 'benefits';

export type ProgramsParams = ParamsOf<
  typeof PROGRAMS_SCREEN,
  {
    /** With `activeModal` the registration is offered at each return to the screen. */
    'programs/index': { initialTab?: ProgramsTab; activeModal?: boolean } | undefined;
    'programs/success-activation': { programName: string };
  }
>;
