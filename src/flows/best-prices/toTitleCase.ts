/** Every word, and what follows a hyphen, slash or full stop, begins with a capital. */
export const toTitleCase = (text?: string | null): string =>
  (text ?? '')
    .toLowerCase()
    .replace(/(?<![\p{L}\p{N}_])[\p{L}\p{N}]/gu, (start) => start.toUpperCase())
    .replace(/\s+/g, ' ')
    .trim();
