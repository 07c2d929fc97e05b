import { useSyncExternalStore } from 'react';
import { useScreenFocus } from '@/services/navigation';
import { isSessionOver, screenChanged } from './screenChanges';

/**
 * Whether the screen of this component is in front. Sheets and dialogs are shown only then: otherwise they
 * would cover the next screen, which may say that the session has ended. Outside of screens only that one
 * hides them.
 */
export function useScreenInFront(): boolean {
  const isOver = useSyncExternalStore(screenChanged.subscribe, isSessionOver);
  return useScreenFocus() ?? !isOver;
}
