/**
 * The navigator registers its screens under these same texts, so change both together.
 */
export const TERMS_VORNA_SCREEN = {
  TERM_MAIN: 'terms-vorna/main',
  TERM_FACIAL: 'terms-vorna/facial',
  TERM_VIEW: 'terms-vorna/view',
} as const;
