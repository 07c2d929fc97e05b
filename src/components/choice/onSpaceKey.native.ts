/** Phones press what has the focus by themselves. */
export const onSpaceKey = (_press: () => void) => ({});
