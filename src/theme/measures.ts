/** Spacing in points, copied into `space.padding` and `space.margin`. */
export const measures = {
  medium: 12,
  large: 16,
  xl: 32,
  vertical: 8,
  horizontal: 8,
  verticalLarger: 20,
  verticalLarge: 16,
  verticalMedium: 12,
  verticalSmall: 4,
  verticalSmaller: 3,
  verticalSmallest: 2,
  horizontalLarger: 20,
  horizontalLarge: 16,
  horizontalMedium: 12,
  horizontalSmall: 4,
} as const;

/**
 * The spreads make two separate objects with equal values, so padding and margin can later differ.
 */
export const space = { default: 8, padding: { ...measures }, margin: { ...measures } } as const;

/**
 * Multiples of 8: `spacing(2)` is 16 and `spacing(0.5)` is 4.
 */
export const spacing = (units: number) => units * space.default;
