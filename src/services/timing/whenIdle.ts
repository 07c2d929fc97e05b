/**
 * Calls the action when the app is idle, but after `limit` milliseconds at the latest. Gives a function
 * that cancels it.
 */
export function whenIdle(action: () => void, limit: number): () => void {
  // Unit tests and some browsers don't have this function.
  if (!globalThis.requestIdleCallback) {
    const timer = setTimeout(action);
    return () => clearTimeout(timer);
  }
  const waiting = requestIdleCallback(action, { timeout: limit });
  return () => cancelIdleCallback(waiting);
}
