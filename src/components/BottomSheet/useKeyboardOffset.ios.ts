/*
 * Follows the height of the iOS keyboard through the events sent before it moves, while the hook
 * is enabled.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Room below the sheet that keeps it right above the keyboard. */
export function useKeyboardOffset(enabled: boolean) {
  const [height, setHeight] = useState(0);

  useEffect(() => {
    if (!enabled) return undefined;
    const listeners = [
      Keyboard.addListener('keyboardWillShow', ({ endCoordinates }) =>
        setHeight(endCoordinates.height),
      ),
      Keyboard.addListener('keyboardWillHide', () => setHeight(0)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [enabled]);

  // The state keeps its last height after the listeners are removed, so a disabled hook has to
  // answer 0 itself.
  return enabled ? height : 0;
}
