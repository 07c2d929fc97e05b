/** Phones leave the caret where it is. */
export const keepCaret = undefined;
