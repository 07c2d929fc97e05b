/**
 * Maps constant names to route strings, whose literal types `as const` keeps.
 */
export const MEDICATIONS_SCREEN = {
  SEARCH_VORNA: 'medications/search-vorna',
  FAVORITE_MEDICATION_VORNA: 'medications/favorite-medication-vorna',
  BAR_CODE_SEARCH_VORNA: 'medications/bar-code-search-vorna',
  WRITE_BAR_CODE_VORNA: 'medications/write-bar-code-vorna',
} as const;
