import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** The height of the open keyboard. Views that use it move together with the keyboard. */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(0);

  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardWillShow', (event) => {
        Keyboard.scheduleLayoutAnimation(event);
        setHeight(event.endCoordinates.height);
      }),
      Keyboard.addListener('keyboardWillHide', (event) => {
        Keyboard.scheduleLayoutAnimation(event);
        setHeight(0);
      }),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);

  return height;
}
