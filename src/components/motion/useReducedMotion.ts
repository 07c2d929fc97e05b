import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';
import { createSignal } from '@/services/signal';

/** Whether the user has turned on reduced motion: then things may fade, but not move. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => isReduced);

/** The same for code outside of components; false until the phone has answered. */
export function isMotionReduced() {
  watch();
  return isReduced;
}

let isReduced = false;
let isWatching = false;
const changed = createSignal();

function subscribe(listener: () => void) {
  watch();
  return changed.subscribe(listener);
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
  changed.tell();
}
