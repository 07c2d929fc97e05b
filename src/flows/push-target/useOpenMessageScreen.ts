import { CommonActions } from '@react-navigation/native';
import { useCallback } from 'react';
import { useNavigation } from '@/services/navigation';
import { screenTarget } from './target';

/** For an inbox: opens the screen that a message names, if it is one for a message to open. */
export function useOpenMessageScreen() {
  const { dispatch } = useNavigation();
  return useCallback(
    (screen: string | null | undefined) => {
      const target = screenTarget(screen);
      if (!target) return;
      const { name, params } = target;
      // What is open below is returned to.
      dispatch(CommonActions.navigate(name, { ...params, pop: true }, { pop: true }));
    },
    [dispatch],
  );
}
