/**
 * Runs the action once nothing else is going on, and no later than after `limit` ms. What it returns
 * calls that off.
 */
export function whenIdle(action: () => void, limit: number): () => void {
  // Test runs and some browsers have no idle time.
  if (!globalThis.requestIdleCallback) {
    const timer = setTimeout(action);
    return () => clearTimeout(timer);
  }
  const waiting = requestIdleCallback(action, { timeout: limit });
  return () => cancelIdleCallback(waiting);
}
