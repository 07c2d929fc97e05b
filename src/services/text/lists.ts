/**
 * No screen uses this yet. Turns a list into a record whose keys are the values of a field. The
 * last item with a value stays.
 */
export const convertArrayToObject = <Item extends object>(
  items: readonly Item[],
  field: keyof Item,
): Record<string, Item> =>
  Object.fromEntries(items.map((item) => [String(item[field]), item] as const));
