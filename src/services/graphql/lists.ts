/**
 * Drops null items, keeps the order, and turns a missing list into an empty one.
 */
export const withoutGaps = <Item>(items: readonly (Item | null)[] | null | undefined): Item[] =>
  items?.filter((item) => item !== null) ?? [];
