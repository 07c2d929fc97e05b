import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { App } from './App';

/**
 * For a push message iOS starts the app in the background, this component included. The app itself,
 * which begins by forgetting the last session, waits until somebody opens it.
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
