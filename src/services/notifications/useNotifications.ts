import { useMemo } from 'react';
import { useNotificationsState } from './NotificationsState';

/** Lets the app's navigator start the listening that keeps the notifications state up to date. */
export const useNotifications = () => {
  const [, actions] = useNotificationsState();
  return useMemo(
    () => ({
      doStartToListenNotifications: () => {
        import('./listen').then(
          ({ listen }) => listen(actions),
          // Without its code there is nothing to list, as without a database.
          () => undefined,
        );
      },
    }),
    [actions],
  );
};
