/*
 * Defines the font families, weights and sizes once and builds the text styles from them. `font`
 * can be used directly, while `typography` becomes part of the theme. Some sizes, such as those of
 * h2 to h4, exist only in their style, so changing `font.size` does not move them.
 */
import { palette } from './palette';

/** Families, weights and sizes of the old interface. */
export const font = {
  family: {
    main: 'Hind-Regular',
    bold: 'Hind-Bold',
    medium: 'Hind-Medium',
    regular: 'Hind-Regular',
    light: 'Hind-Light',
  },
  weight: { bold: 700, medium: 500, regular: 400, light: 300 },
  size: { extraSmall: 11, smaller: 12, small: 14, regular: 16, large: 18, custom: 24, xlarge: 64 },
} as const;

const { weight, size, family } = font;
/**
 * Headings use the darker secondary text colour; the general `color` below is the primary one.
 */
const heading = palette.text.secondary;

/**
 * Line heights of h1 to h4 are about 1.3 times the font size, rounded: 64 gives 83 and 48 gives
 * 62. If a size changes, its line height has to be changed by hand. h5, h6 and body2 set none.
 * Weights are numbers here, whereas the theme's `fonts` entries write them as text.
 */
export const typography = {
  htmlFontSize: size.regular,
  fontSize: size.regular,
  fontFamily: 'Hind-Regular, sans-serif',
  fontWeightBold: weight.bold,
  fontWeightMedium: weight.medium,
  fontWeightRegular: weight.regular,
  fontWeightLight: weight.light,
  fontFamilyBold: family.bold,
  fontFamilyMedium: family.medium,
  fontFamilyRegular: family.regular,
  fontFamilyLight: family.light,
  fontSizeExtraSmall: size.extraSmall,
  fontSizeSmaller: size.smaller,
  fontSizeLarge: size.large,
  color: palette.text.primary,
  h1: { fontSize: size.xlarge, lineHeight: 83, fontWeight: weight.medium, color: heading },
  h2: { fontSize: 48, lineHeight: 62, fontWeight: weight.medium, color: heading },
  h3: { fontSize: 32, lineHeight: 42, fontWeight: weight.regular, color: heading },
  h4: { fontSize: 20, lineHeight: 26, fontWeight: weight.medium, color: heading },
  h5: { fontSize: size.regular, fontWeight: weight.medium, color: heading },
  h6: { fontSize: size.small, fontWeight: weight.medium, color: heading },
  body1: { fontSize: size.regular, lineHeight: 21 },
  body2: { fontSize: size.small, fontWeight: weight.regular },
  caption: {
    fontSize: size.smaller,
    lineHeight: 20,
    fontWeight: weight.regular,
    color: palette.secondary.main,
    letterSpacing: 0.39996,
  },
  overline: {
    fontSize: size.smaller,
    lineHeight: 31,
    fontWeight: weight.regular,
    letterSpacing: 0.99996,
    textTransform: 'uppercase',
  },
  button: {
    fontSize: size.regular,
    lineHeight: 24,
    fontWeight: weight.bold,
    letterSpacing: 0,
    textTransform: 'uppercase',
  },
  subtitle1: {
    fontSize: size.regular,
    lineHeight: 24,
    fontWeight: weight.regular,
    letterSpacing: 0.15008,
  },
  subtitle2: {
    fontSize: size.small,
    lineHeight: 20,
    fontWeight: weight.medium,
    letterSpacing: 0.09996,
  },
  customNumber: { fontSize: size.custom, lineHeight: 31, fontWeight: weight.medium },
} as const;
