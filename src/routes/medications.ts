import type { ParamsOf } from './params';

/** The search for medications: its root route, and the key under which the last searches are stored. */
export const medicationsConfig = {
  frontEndUrl: 'medications',
  keyRecentSearchedList: 'RECENT_SEARCHED_LIST',
} as const;

export const MEDICATIONS_SCREEN = {
  SEARCH: 'medications/search',
  FAVORITE_MEDICATION: 'medications/favorite-medication',
  BAR_CODE_SEARCH: 'medications/barCodeSearch',
  WRITE_BAR_CODE: 'medications/writeBarCode',
  ABOUT_TAVELMIRA_DISCOUNT: 'medications/about-tavelmira-discount',
  SEARCH_VORNA: 'medications/search-vorna',
  FAVORITE_MEDICATION_VORNA: 'medications/favorite-medication-vorna',
  BAR_CODE_SEARCH_VORNA: 'medications/bar-code-search-vorna',
  WRITE_BAR_CODE_VORNA: 'medications/write-bar-code-vorna',
} as const;

/** The result of the bar-code screens: the code, or `hasCameraPermission` if the camera may not be used. */
type Scanned = { term?: string; hasCameraPermission?: boolean } | undefined;

export type MedicationsParams = ParamsOf<
  typeof MEDICATIONS_SCREEN,
  { 'medications/search': Scanned; 'medications/search-vorna': Scanned }
>;
