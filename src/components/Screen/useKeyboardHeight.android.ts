import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useInsets } from './insets';

/**
 * What the keyboard takes of the screen: the app is drawn behind the system's bars, and then Android
 * lifts nothing above the keyboard.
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

  // The reported height leaves out what the navigation bar takes.
  return height && height + bottom;
}
