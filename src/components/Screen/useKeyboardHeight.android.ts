import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useInsets } from './insets';

/**
 * The height of the open keyboard. The app needs it, because Android doesn't move the content of apps that
 * are drawn behind the system's bars.
 */
export function useKeyboardHeight() {
  const { bottom } = useInsets();
  const [height, setHeight] = useState(0);

  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
        setHeight(endCoordinates.height),
      ),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);

  // The reported height doesn't include the system's navigation bar.
  return height && height + bottom;
}
