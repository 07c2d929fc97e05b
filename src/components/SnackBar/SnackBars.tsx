import type { SnackBarAlert } from '@/services/status';
import { TheSnackbar } from './TheSnackbar';

/** The messages of the queue, one over the other. Only the oldest one can be seen. */
export const SnackBars = ({ alerts }: { alerts: readonly SnackBarAlert[] }) => {
  const shown = alerts.findLast(({ message }) => message);
  return alerts.map(({ id, message, type, action, isVorna, closeOption, handleDismiss }) => (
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
  ));
};
