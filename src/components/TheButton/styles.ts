/*
 * Turns the theme's button settings into a lookup of style objects. The colour styles come from a
 * loop over the theme's colour sets and sit under composed keys, so a caller has to build the same
 * key, for which `capitalize` is exported. Sizes come from helpers that read one theme entry per
 * size, and the fixed styles are spread in beside them.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { Theme } from '@/theme';

/**
 * The styles of `TheButton`. The names of colours begin with "label", "outlined" or "contained", followed
 * by the colour with a capital, then "Disabled" and "Contrast" if needed.
 */
export function getStyles({ buttons, typography, v2, spacing }: Theme) {
  // The keys are plain strings, so the compiler does not catch a misspelt one: the lookup just
  // gives undefined.
  const colors: Record<string, ViewStyle & TextStyle> = {};
  for (const [name, set] of Object.entries(buttons.colors)) {
    const color = capitalize(name);
    const isWhite = name === 'white';
    colors[`label${color}`] = { color: set.label };
    colors[`label${color}Disabled`] = { color: set.labelDisabled };
    colors[`label${color}Contrast`] = { color: set.labelContrast };
    colors[`label${color}DisabledContrast`] = { color: set.labelDisabledContrast };
    // White gets label styles only. A key such as `outlinedWhite` does not exist, and React Native
    // skips the resulting undefined in a style array.
    if (!isWhite) {
      colors[`outlined${color}`] = { borderColor: set.background };
      colors[`outlined${color}Disabled`] = { borderColor: set.labelDisabled };
      colors[`contained${color}Disabled`] = { backgroundColor: set.backgroundDisabled };
    }
  }

  const label = (size: 'small' | 'medium' | 'large' | 'xl'): TextStyle => ({
    fontFamily: typography.fontFamilyMedium,
    fontSize: buttons[size].size,
    lineHeight: Math.round(buttons[size].size * 1.25),
    paddingVertical: buttons[size].paddingVertical,
    paddingHorizontal: buttons[size].paddingHorizontal,
  });
  const content = (size: 'small' | 'medium' | 'large' | 'xl'): ViewStyle => ({
    paddingVertical: buttons[size].paddingVertical,
    paddingHorizontal: buttons[size].paddingHorizontal,
  });
  // Line heights are rounded to whole numbers: 18 gives 22.5 and so 23, 15 gives 18.75 and so 19.
  const newLabel = (fontSize: number): TextStyle => ({
    fontFamily: v2.font.family.regular,
    fontSize,
    lineHeight: Math.round(fontSize * 1.25),
    paddingVertical: 5,
  });

  return {
    colors,
    labels: {
      small: label('small'),
      medium: label('medium'),
      large: label('large'),
      xl: label('xl'),
    },
    contents: {
      small: content('small'),
      medium: content('medium'),
      large: content('large'),
      xl: content('xl'),
    },
    ...StyleSheet.create({
      newLarge: newLabel(18),
      newLargeFont: newLabel(15),
      underline: { textDecorationLine: 'underline' },
      labelText: { padding: 0 },
      warning: { color: 'red' },
      contained: buttons.contained,
      newButton: { borderRadius: 8 },
      border: { borderColor: 'transparent', borderWidth: buttons.borderWidth },
      wide: { paddingHorizontal: spacing(4) },
      wider: { paddingHorizontal: spacing(6) },
      fullWidth: { width: '100%' },
      text: { padding: 0 },
      disableElevation: { elevation: 0 },
      noBorderRadius: { borderRadius: 0 },
    }),
  };
}

/**
 * Changes the first letter only, so "white" gives "White"; an empty text stays empty.
 */
export const capitalize = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);
