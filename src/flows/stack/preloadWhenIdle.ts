/**
 * Fetches screens one by one while nothing else is going on, so that each opens without a blank frame.
 * Those that are there already are left alone. What it returns ends it.
 */
export function preloadWhenIdle(screens: readonly object[]) {
  const waiting = screens.filter(isLazy);
  let isOver = false;
  const next = () => {
    const screen = isOver ? undefined : waiting.shift();
    // Test runs have no idle time.
    if (screen) globalThis.requestIdleCallback?.(() => void screen.preload().then(next));
  };
  next();
  return () => {
    isOver = true;
  };
}

const isLazy = (screen: object): screen is { preload: () => Promise<void> } => 'preload' in screen;
