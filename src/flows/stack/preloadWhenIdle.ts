/**
 * Loads the code of screens one by one while the app is idle, so that each opens without an empty moment.
 * Gives a function that stops it.
 */
export function preloadWhenIdle(screens: readonly object[]) {
  const waiting = screens.filter(isLazy);
  let isOver = false;
  const next = () => {
    const screen = isOver ? undefined : waiting.shift();
    // Unit tests don't have this function, so nothing is loaded there.
    if (screen) globalThis.requestIdleCallback?.(() => void screen.preload().then(next));
  };
  next();
  return () => {
    isOver = true;
  };
}

const isLazy = (screen: object): screen is { preload: () => Promise<void> } => 'preload' in screen;
