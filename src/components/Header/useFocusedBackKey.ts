import { useCallback } from 'react';
import { useNavigation } from '@/services/navigation';
import { useLatest } from '@/services/timing';
import { useBackButton } from './useBackButton';

/** Android's back key while the screen itself is in front, and none above it. */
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
