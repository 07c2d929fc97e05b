import type { ExtractModel } from '@/services/benefits';
import { theme } from '@/theme';

const { palette } = theme.v2;

/** What a benefit colours on its screen. */
type Colours = {
  screenBgColor: string;
  /** The border of the button that leads to the other benefits. */
  modalButtonBorderColor: string;
  shortcutBgColor: string;
  shortcutIconColor: string;
  /** The big balance, and the amounts beside it. */
  availableTextColor: string;
  progressBarUsedColor: string;
};

export const screenStyleConfig: Record<ExtractModel, Colours> = {
  PHARMACY: {
    screenBgColor: palette.terciaryBrand[50],
    modalButtonBorderColor: palette.terciaryBrand[400],
    shortcutBgColor: palette.terciaryBrand[300],
    shortcutIconColor: palette.terciaryBrand[950],
    availableTextColor: palette.terciaryBrand[900],
    progressBarUsedColor: palette.terciaryBrand[400],
  },
  DEFAULT: {
    screenBgColor: palette.primaryBrand[0],
    modalButtonBorderColor: palette.terciaryBrand[400],
    shortcutBgColor: palette.primaryBrand[100],
    shortcutIconColor: palette.primaryBrand[800],
    availableTextColor: palette.primaryBrand[800],
    progressBarUsedColor: palette.primaryBrand.key,
  },
  MEAL: {
    screenBgColor: palette.secondaryRed[50],
    modalButtonBorderColor: palette.secondaryRed[500],
    shortcutBgColor: palette.secondaryRed[500],
    shortcutIconColor: palette.secondaryRed[50],
    availableTextColor: palette.secondaryRed[700],
    progressBarUsedColor: palette.secondaryOrange.key,
  },
  FOOD_MEAL: {
    screenBgColor: palette.secondaryOrange[50],
    modalButtonBorderColor: palette.secondaryOrange[300],
    shortcutBgColor: palette.secondaryOrange[400],
    shortcutIconColor: palette.secondaryOrange[950],
    availableTextColor: palette.secondaryOrange[800],
    progressBarUsedColor: palette.secondaryOrange.key,
  },
  FOOD: {
    screenBgColor: palette.secondaryRed[50],
    modalButtonBorderColor: palette.secondaryRed[300],
    shortcutBgColor: palette.secondaryRed[400],
    shortcutIconColor: palette.secondaryRed[950],
    availableTextColor: palette.secondaryRed[800],
    progressBarUsedColor: palette.secondaryBlue.key,
  },
  FUEL: {
    screenBgColor: palette.secondaryBlue[50],
    modalButtonBorderColor: palette.secondaryBlue[200],
    shortcutBgColor: palette.secondaryBlue[300],
    shortcutIconColor: palette.secondaryBlue[950],
    availableTextColor: palette.secondaryBlue[400],
    progressBarUsedColor: palette.secondaryPurple.key,
  },
  HOME_OFFICE: {
    screenBgColor: palette.secondaryBlue[100],
    modalButtonBorderColor: palette.secondaryBlue[300],
    shortcutBgColor: palette.secondaryBlue[400],
    shortcutIconColor: palette.secondaryBlue[50],
    availableTextColor: palette.secondaryBlue[600],
    progressBarUsedColor: palette.supportInfo[800],
  },
  AWARD: {
    screenBgColor: palette.secondaryBrand[50],
    modalButtonBorderColor: palette.secondaryBrand[400],
    shortcutBgColor: palette.secondaryBrand[300],
    shortcutIconColor: palette.secondaryBrand[950],
    availableTextColor: palette.secondaryBrand[900],
    progressBarUsedColor: palette.supportWarning[300],
  },
  INCENTIVE: {
    screenBgColor: palette.secondaryGreen[50],
    modalButtonBorderColor: palette.secondaryGreen[300],
    shortcutBgColor: palette.secondaryGreen[300],
    shortcutIconColor: palette.secondaryGreen[950],
    availableTextColor: palette.secondaryGreen[900],
    progressBarUsedColor: palette.secondaryGreen[400],
  },
  CORPORATIVE: {
    screenBgColor: palette.primaryBrand[50],
    modalButtonBorderColor: palette.primaryBrand[300],
    shortcutBgColor: palette.primaryBrand[100],
    shortcutIconColor: palette.neutral[950],
    availableTextColor: palette.primaryBrand[600],
    progressBarUsedColor: palette.secondaryBlue.key,
  },
  EDUCATION: {
    screenBgColor: palette.secondaryGreen[100],
    modalButtonBorderColor: palette.secondaryGreen[300],
    shortcutBgColor: palette.secondaryGreen[600],
    shortcutIconColor: palette.neutral[950],
    availableTextColor: palette.primaryBrand[600],
    progressBarUsedColor: palette.secondaryBlue.key,
  },
  CHRISTMAS: {
    screenBgColor: palette.secondaryBrand[100],
    modalButtonBorderColor: palette.secondaryBrand[800],
    shortcutBgColor: palette.secondaryBrand[500],
    shortcutIconColor: palette.neutral[950],
    availableTextColor: palette.secondaryBrand[900],
    progressBarUsedColor: palette.secondaryBlue.key,
  },
  FREE_BALANCE: {
    screenBgColor: palette.terciaryBrand[50],
    modalButtonBorderColor: palette.terciaryBrand[500],
    shortcutBgColor: palette.terciaryBrand[300],
    shortcutIconColor: palette.neutral[950],
    availableTextColor: palette.secondaryBrand[900],
    progressBarUsedColor: palette.secondaryBlue.key,
  },
};
