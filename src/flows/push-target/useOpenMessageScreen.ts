import { CommonActions } from '@react-navigation/native';
import { useCallback } from 'react';
import { useNavigation } from '@/services/navigation';
import { screenTarget } from './target';

/** Gives the inboxes a function that opens the screen named by a message, if messages may open it. */
export function useOpenMessageScreen() {
  const { dispatch } = useNavigation();
  return useCallback(
    (screen: string | null | undefined) => {
      const target = screenTarget(screen);
      if (!target) return;
      const { name, params } = target;
      // If the screen is already open further down, the app goes back to it.
      dispatch(CommonActions.navigate(name, { ...params, pop: true }, { pop: true }));
    },
    [dispatch],
  );
}
