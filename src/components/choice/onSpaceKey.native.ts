/** Does nothing: phones handle the keys of a connected keyboard themselves. */
export const onSpaceKey = (_press: () => void) => ({});
