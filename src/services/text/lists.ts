/** The elements of a list by the value of one of their fields; of two with the same value the later one wins. */
export const convertArrayToObject = <Item extends object>(
  items: readonly Item[],
  field: keyof Item,
): Record<string, Item> =>
  Object.fromEntries(items.map((item) => [String(item[field]), item] as const));
