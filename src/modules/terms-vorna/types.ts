import type { RouteProp } from '@react-navigation/native';

/** What the terms viewer shows: one of our notices, or a hosted page by its address. */
export type TermsViewParams =
  | { type?: 'use' | 'privacyPolicy' | 'termsProgram'; uri?: string; part?: number; title?: string }
  | undefined;

export type TermsVornaParams = {
  'terms-vorna/main': undefined;
  'terms-vorna/facial': undefined;
  'terms-vorna/view': TermsViewParams;
};

/** For `useRoute<TermsVornaRoute<'terms-vorna/view'>>()`. */
export type TermsVornaRoute<Name extends keyof TermsVornaParams> = RouteProp<
  TermsVornaParams,
  Name
>;
