/*
 * Gives each benefit model the colours of its page. Components look up the entry of a model and
 * take the colours they need: PharmacyBalance reads the text colour of the PHARMACY entry, and
 * QuickShortcutsExtract reads the two shortcut colours of the selected model. The table is filled
 * from the palette once, when the module is loaded, and is not changed here afterwards. The tone
 * of less important texts is chosen by a function instead, which returns the name of a tone and
 * not a colour.
 */
import type { ExtractModel } from '@/services/benefits';
import { theme } from '@/theme';

/**
 * The table below copies its values from here while the module loads. Replacing the palette in the
 * theme later would not change colours that are already in the table.
 */
const { palette } = theme.v2;

/** The colours of a benefit's page. */
type Colours = {
  /**
   * Not unique to a model: MEAL and FOOD share one value, and so do PHARMACY and FREE_BALANCE. The
   * background alone therefore cannot tell which benefit is selected.
   */
  screenBgColor: string;
  /** The border of the button that opens the list of benefits. */
  modalButtonBorderColor: string;
  /**
   * The background of a shortcut tile. It forms a pair with the icon colour below, so change the
   * two together: MEAL puts step 50 of red on step 500, while FOOD puts step 950 on step 400.
   */
  shortcutBgColor: string;
  /**
   * One colour for the icons of all the tiles of a model; QuickShortcutsExtract passes it to each
   * icon.
   */
  shortcutIconColor: string;
  /** The large balance and the amounts beside it. */
  availableTextColor: string;
  /**
   * Drawn together with the background of the bar below, and chosen independently of the page's
   * own colour: FUEL has a blue page and a purple bar, while FOOD_MEAL keeps orange for both.
   */
  progressBarUsedColor: string;
  /** The background of the bar. */
  progressBarBgColor: string;
  /** The selected filter of the statement. */
  extractFilterBgColor: string;
  /**
   * Optional, unlike the other colours: EDUCATION leaves it out. Code that reads it must cope with
   * undefined, even though each of the other entries sets it.
   */
  extractFilterTextColor?: string;
};

/**
 * The Record type demands an entry for each model, so adding a model to ExtractModel fails the
 * type check until its colours are added here. That is why a lookup such as
 * screenStyleConfig[model] needs no fallback. DEFAULT is an ordinary entry with its own key;
 * nothing in this table falls back to it when another key is absent. Each entry is complete in
 * itself and inherits nothing, so a new colour in the type has to be added to all of them, unless
 * it is optional.
 */
export const screenStyleConfig: Record<ExtractModel, Colours> = {
  PHARMACY: {
    screenBgColor: palette.terciaryBrand[50],
    modalButtonBorderColor: palette.terciaryBrand[400],
    shortcutBgColor: palette.terciaryBrand[300],
    shortcutIconColor: palette.terciaryBrand[950],
    availableTextColor: palette.terciaryBrand[900],
    progressBarUsedColor: palette.terciaryBrand[400],
    progressBarBgColor: palette.neutral[100],
    extractFilterBgColor: palette.neutral[400],
    extractFilterTextColor: palette.neutral.white,
  },
  DEFAULT: {
    screenBgColor: palette.primaryBrand[0],
    modalButtonBorderColor: palette.terciaryBrand[400],
    shortcutBgColor: palette.primaryBrand[100],
    shortcutIconColor: palette.primaryBrand[800],
    availableTextColor: palette.primaryBrand[800],
    progressBarUsedColor: palette.primaryBrand.key,
    progressBarBgColor: palette.primaryBrand[900],
    extractFilterBgColor: palette.neutral[400],
    extractFilterTextColor: palette.neutral.black,
  },
  MEAL: {
    screenBgColor: palette.secondaryRed[50],
    modalButtonBorderColor: palette.secondaryRed[500],
    shortcutBgColor: palette.secondaryRed[500],
    shortcutIconColor: palette.secondaryRed[50],
    availableTextColor: palette.secondaryRed[700],
    progressBarUsedColor: palette.secondaryOrange.key,
    progressBarBgColor: palette.secondaryOrange[900],
    extractFilterBgColor: palette.secondaryRed[500],
    extractFilterTextColor: palette.neutral.black,
  },
  FOOD_MEAL: {
    screenBgColor: palette.secondaryOrange[50],
    modalButtonBorderColor: palette.secondaryOrange[300],
    shortcutBgColor: palette.secondaryOrange[400],
    shortcutIconColor: palette.secondaryOrange[950],
    availableTextColor: palette.secondaryOrange[800],
    progressBarUsedColor: palette.secondaryOrange.key,
    progressBarBgColor: palette.secondaryOrange[900],
    extractFilterBgColor: palette.secondaryOrange[400],
    extractFilterTextColor: palette.secondaryOrange[950],
  },
  FOOD: {
    screenBgColor: palette.secondaryRed[50],
    modalButtonBorderColor: palette.secondaryRed[300],
    shortcutBgColor: palette.secondaryRed[400],
    shortcutIconColor: palette.secondaryRed[950],
    availableTextColor: palette.secondaryRed[800],
    progressBarUsedColor: palette.secondaryBlue.key,
    progressBarBgColor: palette.secondaryBlue[900],
    extractFilterBgColor: palette.secondaryRed[400],
    extractFilterTextColor: palette.neutral[950],
  },
  FUEL: {
    screenBgColor: palette.secondaryBlue[50],
    modalButtonBorderColor: palette.secondaryBlue[200],
    shortcutBgColor: palette.secondaryBlue[300],
    shortcutIconColor: palette.secondaryBlue[950],
    availableTextColor: palette.secondaryBlue[400],
    progressBarUsedColor: palette.secondaryPurple.key,
    progressBarBgColor: palette.secondaryPurple[900],
    extractFilterBgColor: palette.secondaryBlue[300],
    extractFilterTextColor: palette.neutral.white,
  },
  HOME_OFFICE: {
    screenBgColor: palette.secondaryBlue[100],
    modalButtonBorderColor: palette.secondaryBlue[300],
    shortcutBgColor: palette.secondaryBlue[400],
    shortcutIconColor: palette.secondaryBlue[50],
    availableTextColor: palette.secondaryBlue[600],
    progressBarUsedColor: palette.supportInfo[800],
    progressBarBgColor: palette.supportInfo[800],
    extractFilterBgColor: palette.secondaryBlue[400],
    extractFilterTextColor: palette.secondaryBlue[50],
  },
  AWARD: {
    screenBgColor: palette.secondaryBrand[50],
    modalButtonBorderColor: palette.secondaryBrand[400],
    shortcutBgColor: palette.secondaryBrand[300],
    shortcutIconColor: palette.secondaryBrand[950],
    availableTextColor: palette.secondaryBrand[900],
    progressBarUsedColor: palette.supportWarning[300],
    progressBarBgColor: palette.supportWarning[800],
    extractFilterBgColor: palette.secondaryBrand[400],
    extractFilterTextColor: palette.secondaryBrand[950],
  },
  INCENTIVE: {
    screenBgColor: palette.secondaryGreen[50],
    modalButtonBorderColor: palette.secondaryGreen[300],
    shortcutBgColor: palette.secondaryGreen[300],
    shortcutIconColor: palette.secondaryGreen[950],
    availableTextColor: palette.secondaryGreen[900],
    progressBarUsedColor: palette.secondaryGreen[400],
    progressBarBgColor: palette.primaryBrand[900],
    extractFilterBgColor: palette.secondaryGreen[400],
    extractFilterTextColor: palette.secondaryGreen[950],
  },
  CORPORATIVE: {
    screenBgColor: palette.primaryBrand[50],
    modalButtonBorderColor: palette.primaryBrand[300],
    shortcutBgColor: palette.primaryBrand[100],
    shortcutIconColor: palette.neutral[950],
    availableTextColor: palette.primaryBrand[600],
    progressBarUsedColor: palette.secondaryBlue.key,
    progressBarBgColor: palette.primaryBrand[900],
    extractFilterBgColor: palette.primaryBrand[300],
    extractFilterTextColor: palette.neutral.black,
  },
  EDUCATION: {
    screenBgColor: palette.secondaryGreen[100],
    modalButtonBorderColor: palette.secondaryGreen[300],
    shortcutBgColor: palette.secondaryGreen[600],
    shortcutIconColor: palette.neutral[950],
    availableTextColor: palette.primaryBrand[600],
    progressBarUsedColor: palette.secondaryBlue.key,
    progressBarBgColor: palette.primaryBrand[900],
    extractFilterBgColor: palette.secondaryGreen[500],
  },
  CHRISTMAS: {
    screenBgColor: palette.secondaryBrand[100],
    modalButtonBorderColor: palette.secondaryBrand[800],
    shortcutBgColor: palette.secondaryBrand[500],
    shortcutIconColor: palette.neutral[950],
    availableTextColor: palette.secondaryBrand[800],
    progressBarUsedColor: palette.secondaryBlue.key,
    progressBarBgColor: palette.primaryBrand[900],
    extractFilterBgColor: palette.primaryBrand[500],
    extractFilterTextColor: palette.neutral[950],
  },
  FREE_BALANCE: {
    screenBgColor: palette.terciaryBrand[50],
    modalButtonBorderColor: palette.terciaryBrand[500],
    shortcutBgColor: palette.terciaryBrand[300],
    shortcutIconColor: palette.neutral[950],
    availableTextColor: palette.secondaryBrand[800],
    progressBarUsedColor: palette.secondaryBlue.key,
    progressBarBgColor: palette.primaryBrand[900],
    extractFilterBgColor: palette.terciaryBrand[600],
    extractFilterTextColor: palette.neutral[950],
  },
};

/** The colour role of less important texts. On the background of "HOME_OFFICE" grey is not readable. */
export const quietTone = (model: ExtractModel) => (model === 'HOME_OFFICE' ? 'plain' : 'quiet');
