import type { ParamsOf } from './params';

export const TERMS_VORNA_SCREEN = {
  TERM_MAIN: 'terms-vorna/main',
  TERM_FACIAL: 'terms-vorna/facial',
  TERM_VIEW: 'terms-vorna/view',
} as const;

/** What the terms viewer shows: one of our notices, or a hosted page by its address. */
export type TermsViewParams =
  | { type?: 'use' | 'privacyPolicy' | 'termsProgram'; uri?: string; part?: number; title?: string }
  | undefined;

export type TermsVornaParams = ParamsOf<
  typeof TERMS_VORNA_SCREEN,
  { 'terms-vorna/view': TermsViewParams }
>;
