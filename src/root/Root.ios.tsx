import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { App } from './App';

/**
 * iOS may start the app in the background for a push message and then draws this component, too. The
 * app itself waits until the user opens it, because it begins by deleting the last session.
 */
export const Root = () => {
  const [isOpened, setIsOpened] = useState(false);

  useEffect(() => {
    const look = (state: string | null) => {
      if (state !== 'background') setIsOpened(true);
    };
    const subscription = AppState.addEventListener('change', look);
    look(AppState.currentState);
    return () => subscription.remove();
  }, []);

  return isOpened ? <App /> : null;
};
