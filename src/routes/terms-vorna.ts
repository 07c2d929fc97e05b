import type { ParamsOf } from './params';

export const TERMS_VORNA_SCREEN = {
  TERM_MAIN: 'terms-vorna/main',
  TERM_FACIAL: 'terms-vorna/facial',
  TERM_VIEW: 'terms-vorna/view',
} as const;

/** What the page for terms shows: a notice that the app contains, or a page on the web. */
export type TermsViewParams =
  | { type?: 'use' | 'privacyPolicy' | 'termsProgram'; uri?: string; part?: number; title?: string }
  | undefined;

export type TermsVornaParams = ParamsOf<
  typeof TERMS_VORNA_SCREEN,
  { 'terms-vorna/view': TermsViewParams }
>;
