import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the person has asked the phone for less movement: then things fade, and nothing travels. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => isReduced);

/** The same for what is no component, as far as it is known by now. */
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
