import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the user has turned on reduced motion: then things may fade, but not move. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => isReduced);

/** The same for code outside of components; false until the phone has answered. */
export function isMotionReduced() {
  watch();
  return isReduced;
}

let isReduced = false;
let isWatching = false;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  watch();
  return () => {
    listeners.delete(listener);
  };
}

function watch() {
  if (isWatching) return;
  isWatching = true;
  AccessibilityInfo.addEventListener('reduceMotionChanged', change);
  AccessibilityInfo.isReduceMotionEnabled().then(change, () => undefined);
}

function change(reduced: boolean) {
  if (reduced === isReduced) return;
  isReduced = reduced;
  for (const listener of listeners) listener();
}
