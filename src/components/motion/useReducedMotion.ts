import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the person has asked the phone for less movement: then things fade, and nothing travels. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => isReduced);

let isReduced = false;
let isWatching = false;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  if (!isWatching) {
    isWatching = true;
    AccessibilityInfo.addEventListener('reduceMotionChanged', change);
    AccessibilityInfo.isReduceMotionEnabled().then(change, () => undefined);
  }
  return () => {
    listeners.delete(listener);
  };
}

function change(reduced: boolean) {
  if (reduced === isReduced) return;
  isReduced = reduced;
  for (const listener of listeners) listener();
}
