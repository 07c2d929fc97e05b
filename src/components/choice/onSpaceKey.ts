/** The space bar turns a choice over, which a browser's runtime does for buttons alone. */
export const onSpaceKey = (press: () => void) => ({
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    if (!event.repeat) press();
  },
});
