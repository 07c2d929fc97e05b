/*
 * Builds from the theme the tables in which `TheText` looks up its variants, weights, colours and
 * alignments by name. `TheText` calls it twice when its module loads, once for each value of
 * `fullWidth`, and picks a finished sheet at each render. The keys of these tables also define the
 * names its props accept, so renaming a key changes the component's interface.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import type { Theme } from '@/theme';

/**
 * Turns the theme's number into the text that the style type asks for. Only 700, 500 and 300 are
 * kept; another number, such as 600, gives '400'.
 */
const weightText = (weight: number): TextStyle['fontWeight'] =>
  weight === 700 ? '700' : weight === 500 ? '500' : weight === 300 ? '300' : '400';

/** The style sheet of `TheText`; the widths of the headings depend on `fullWidth`. */
export function getStyles({ palette, space, typography }: Theme, fullWidth: boolean) {
  // Spread into the headings only. The empty object leaves the width to the layout.
  const width: TextStyle = fullWidth ? { width: '100%' } : {};
  const heading = (name: 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6'): TextStyle => {
    // The numeric weight is taken out so that the rest can be copied as it is and the weight added
    // again as text.
    const { fontWeight, ...variant } = typography[name];
    return { ...variant, fontWeight: weightText(fontWeight), ...width };
  };
  // `TheText` applies a weight after the variant, so the weight's `fontWeight` wins: a heading
  // ends with '500', whatever its theme entry says. The colours are plain values and not styles,
  // because `TheText` falls back to `defaultColor` for a name it does not find. Centred text takes
  // the full width, since in a box no wider than its words centring would not show.
  return {
    root: { maxWidth: '100%', flexShrink: 1 } satisfies TextStyle,
    variants: StyleSheet.create({
      body1: { fontSize: typography.body1.fontSize },
      body2: { fontSize: typography.body2.fontSize },
      body3: { fontSize: typography.fontSizeSmaller },
      h1: heading('h1'),
      h2: heading('h2'),
      h3: heading('h3'),
      h4: heading('h4'),
      h5: heading('h5'),
      h6: heading('h6'),
      caption: { fontSize: typography.caption.fontSize, fontWeight: '400' },
      overline: {
        fontSize: typography.overline.fontSize,
        lineHeight: typography.overline.lineHeight,
        letterSpacing: typography.overline.letterSpacing,
        textTransform: typography.overline.textTransform,
        fontWeight: '400',
      },
      button: { fontSize: typography.button.fontSize, fontWeight: '700' },
      subtitle1: { fontSize: typography.subtitle1.fontSize, fontWeight: '400' },
      subtitle2: { fontSize: typography.subtitle2.fontSize, fontWeight: '500' },
      customNumber: { fontSize: typography.customNumber.fontSize },
    }),
    weights: StyleSheet.create({
      bold: { fontFamily: typography.fontFamilyBold, fontWeight: '700' },
      medium: { fontFamily: typography.fontFamilyMedium, fontWeight: '500' },
      regular: { fontFamily: typography.fontFamilyRegular, fontWeight: '400' },
      light: { fontFamily: typography.fontFamilyLight, fontWeight: '300' },
    }),
    colors: {
      primary: palette.primary.main,
      secondary: palette.secondary.main,
      accent: palette.accent.main,
      error: palette.error.main,
      warn: palette.warning.main,
      grey: palette.grey.main,
      mediumgrey: palette.grey.light,
      lightgrey: palette.grey.light,
      darkgrey: palette.grey.dark,
      textPrimary: palette.text.primary,
      textSecondary: palette.text.secondary,
      textGrey: palette.grey.lightGrey,
      black: palette.common.black,
      white: palette.common.white,
    },
    defaultColor: typography.color,
    underline: {
      textDecorationLine: 'underline',
      textDecorationStyle: 'solid',
    } satisfies TextStyle,
    aligns: StyleSheet.create({
      left: { textAlign: 'left' },
      right: { textAlign: 'right' },
      center: { textAlign: 'center', width: '100%' },
      justify: { textAlign: 'justify' },
    }),
    paragraph: { width: '100%', marginBottom: space.margin.verticalLarge } satisfies TextStyle,
    gutterBottom: { marginBottom: space.padding.verticalLarge } satisfies TextStyle,
  };
}
