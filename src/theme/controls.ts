/*
 * Turns the palette's roles into the colours and sizes of buttons, checkboxes and navigation, and
 * adds the layout grid. Nearly all colours are references, so a change in the palette reaches
 * these controls without an edit here. The theme takes up the exported objects under the same
 * names.
 */
import { palette } from './palette';
import { v2 } from './v2';

const { common, grey, accent, primary, secondary } = palette;

/**
 * In the accent, primary and secondary sets `label` repeats the fill colour, while `labelContrast`
 * is the colour that can be read on top of that fill. The white set needs primary for both, since
 * white on white would vanish.
 */
export const buttons = {
  borderWidth: 1,
  contained: { elevation: 0 },
  small: { size: 13, paddingVertical: 0, paddingHorizontal: 0 },
  medium: { size: 16, paddingVertical: 2, paddingHorizontal: 2 },
  large: { size: 19, paddingVertical: 4, paddingHorizontal: 4 },
  xl: { size: 26, paddingVertical: 6, paddingHorizontal: 6 },
  colors: {
    default: {
      background: grey.main,
      backgroundDisabled: grey.light,
      label: grey.dark,
      labelContrast: common.white,
      labelDisabledContrast: grey.light,
      labelDisabled: grey.light,
    },
    accent: {
      background: accent.main,
      backgroundDisabled: accent.light,
      label: accent.main,
      labelContrast: accent.contrastText,
      labelDisabledContrast: common.white,
      labelDisabled: accent.light,
    },
    primary: {
      background: primary.main,
      backgroundDisabled: primary.light,
      label: primary.main,
      labelContrast: primary.contrastText,
      labelDisabledContrast: common.white,
      labelDisabled: primary.light,
    },
    secondary: {
      background: secondary.main,
      backgroundDisabled: secondary.light,
      label: secondary.main,
      labelContrast: secondary.contrastText,
      labelDisabledContrast: common.white,
      labelDisabled: secondary.light,
    },
    white: {
      background: common.white,
      backgroundDisabled: grey.light,
      label: primary.main,
      labelContrast: primary.main,
      labelDisabledContrast: primary.light,
      labelDisabled: primary.light,
    },
  },
} as const;

/**
 * Only `primaryBrand` takes its colours from the new interface's palette.
 */
export const checkbox = {
  default: { color: grey.dark, uncheckedColor: grey.dark },
  primary: { color: primary.main, uncheckedColor: grey.dark },
  secondary: { color: secondary.main, uncheckedColor: grey.dark },
  white: { color: common.white, uncheckedColor: common.white },
  primaryBrand: {
    color: v2.palette.primaryBrand[700],
    uncheckedColor: v2.palette.neutral[700],
  },
} as const;

/**
 * `border` equals the background and the cards, so dividing lines do not show.
 */
const navigatorColors = {
  primary: primary.main,
  background: palette.background.paper,
  card: palette.background.paper,
  text: primary.main,
  border: palette.background.paper,
  notification: palette.error.main,
} as const;

/**
 * Both variants share the same colours; only the `dark` flag differs.
 */
export const navigator = {
  default: { dark: false, colors: navigatorColors },
  dark: { dark: true, colors: navigatorColors },
} as const;

export const grid = {
  gridSize: 12,
  breakpoints: { xl: 1920, lg: 1280, md: 960, sm: 600, xs: 0 },
} as const;
