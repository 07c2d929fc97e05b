import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Room below the sheet that keeps it above the keyboard. */
export function useKeyboardOffset(enabled: boolean) {
  const { bottom } = useSafeAreaInsets();
  const [height, setHeight] = useState(0);

  useEffect(() => {
    if (!enabled) return undefined;
    const listeners = [
      Keyboard.addListener('keyboardWillChangeFrame', ({ endCoordinates }) =>
        setHeight(endCoordinates.height),
      ),
      Keyboard.addListener('keyboardWillHide', () => setHeight(0)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [enabled]);

  return enabled ? height + bottom : 0;
}
