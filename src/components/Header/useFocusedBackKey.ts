import { useCallback } from 'react';
import { useNavigation } from '@/services/navigation';
import { useLatest } from '@/services/timing';
import { useBackButton } from './useBackButton';

/** Handles Android's back key while the screen is visible and no other screen is above it. */
export function useFocusedBackKey(press: () => void) {
  const { isFocused } = useNavigation();
  const latest = useLatest(press);
  useBackButton(
    useCallback(() => {
      if (!isFocused()) return false;
      latest.current();
      return true;
    }, [isFocused, latest]),
  );
}
