/*
 * Builds the styles of `Button` from the theme, grouped by what selects them: the size, the
 * variant or a state such as disabled. `Button` stacks the groups, so entries of different groups
 * may set the same property, and the one applied later wins.
 */
import { StyleSheet } from 'react-native';
import type { Theme } from '@/theme';

/** The style sheet of `Button`. */
export const styles = ({ v2: { palette, font, border } }: Theme) => {
  const vorna = palette.primaryVorna.key;
  // The keys of `containers` and `labels` must match, since one variant selects from both. Variant
  // labels are applied after the size, so the font size of `option` and `terciaryBlack` stays at
  // body size even with 'lg'. For containers the more specific padding wins: an option of size
  // 'md' has 12 above and below, from the size, and 16 at the sides.
  return {
    ...StyleSheet.create({
      base: { paddingHorizontal: 20, borderRadius: border.radius.xs, alignItems: 'center' },
      label: {
        fontFamily: font.family.medium,
        fontSize: font.size.body,
        lineHeight: 24,
        textAlign: 'center',
      },
      fullWidth: { width: '100%' },
      disabled: { backgroundColor: palette.neutral[100] },
      labelDisabled: { color: palette.neutral[600] },
    }),
    sizes: StyleSheet.create({ md: { paddingVertical: 12 }, lg: { paddingVertical: 17 } }),
    labelSizes: StyleSheet.create({
      md: { fontSize: font.size.body },
      lg: { fontSize: font.size.title4 },
    }),
    containers: StyleSheet.create({
      primary: { backgroundColor: vorna },
      secondary: { borderWidth: border.width.hairline, borderColor: palette.neutral[500] },
      secondaryVorna: { borderWidth: border.width.hairline, borderColor: vorna },
      terciary: {},
      terciaryBlack: {},
      option: {
        padding: 16,
        borderRadius: border.radius.sm,
        borderWidth: border.width.hairline,
        borderColor: palette.neutral[200],
      },
      danger: { backgroundColor: palette.supportDanger[500] },
    }),
    labels: StyleSheet.create({
      primary: { color: palette.neutral.white },
      secondary: { color: palette.neutral[900] },
      secondaryVorna: { color: vorna },
      terciary: { color: vorna },
      terciaryBlack: {
        fontFamily: font.family.bold,
        fontSize: font.size.body,
        lineHeight: 24,
        color: palette.neutral[950],
      },
      option: {
        fontSize: font.size.body,
        fontWeight: '500',
        lineHeight: 24,
        color: palette.neutral[950],
        textAlign: 'left',
      },
      danger: { color: palette.neutral.white },
    }),
    description: {
      fontFamily: font.family.regular,
      fontSize: font.size.bodySm,
      lineHeight: 20,
      color: palette.neutral[700],
    },
  } as const;
};
