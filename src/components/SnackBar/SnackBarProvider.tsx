import type { PropsWithChildren } from 'react';
import { SnackBarContext, useSnackBarQueue } from '@/services/status';
import { TheSnackbar } from './TheSnackbar';

/** Holds the app's queue of messages and shows the oldest one above everything else. */
export const SnackBarProvider = ({ children }: PropsWithChildren) => {
  const { alerts, status } = useSnackBarQueue();
  const shown = alerts.findLast(({ message }) => message);
  return (
    <SnackBarContext value={status}>
      {children}
      {alerts.map(({ id, message, type, action, isVorna, closeOption, handleDismiss }) => (
        <TheSnackbar
          key={id}
          id={id}
          accessLabel={message}
          message={message}
          type={type}
          action={action}
          isVorna={isVorna}
          closeOption={closeOption}
          handleDismiss={handleDismiss}
          autoHideDuration={5000}
          visible
          isWaiting={id !== shown?.id}
        />
      ))}
    </SnackBarContext>
  );
};
