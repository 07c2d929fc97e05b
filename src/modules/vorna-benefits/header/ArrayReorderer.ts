/** Moves the item at this position to the start of the list. */
export function ArrayReorderer<Item>(list: readonly Item[], index: number): readonly Item[] {
  const first = list.slice(index, index + 1);
  if (index < 0 || first.length === 0) return list;
  return [...first, ...list.slice(0, index), ...list.slice(index + 1)];
}
