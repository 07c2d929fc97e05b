/** Lets the space key press a choice. In browsers React Native does so only for buttons. */
export const onSpaceKey = (press: () => void) => ({
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    if (!event.repeat) press();
  },
});
