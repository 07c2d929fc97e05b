import { useMemo } from 'react';
import { useNotificationsState } from './NotificationsState';

/** Gives the function that starts to keep the notifications state up to date. */
export const useNotifications = () => {
  const [, actions] = useNotificationsState();
  return useMemo(
    () => ({
      doStartToListenNotifications: () => {
        import('./listen').then(
          ({ listen }) => listen(actions),
          // If this code can't be loaded, the list stays empty, as it does without a database.
          () => undefined,
        );
      },
    }),
    [actions],
  );
};
