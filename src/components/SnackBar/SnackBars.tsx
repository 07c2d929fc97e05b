import type { SnackBarAlert } from '@/services/status';
import { TheSnackbar } from './TheSnackbar';

/** The messages of the queue, one over the other. Only the oldest one can be seen. */
export const SnackBars = ({ alerts }: { alerts: readonly SnackBarAlert[] }) => {
  const shown = alerts.findLast(({ message }) => message);
  return alerts.map((alert) => (
    <TheSnackbar
      key={alert.id}
      {...alert}
      accessLabel={alert.message}
      autoHideDuration={5000}
      visible
      isWaiting={alert.id !== shown?.id}
    />
  ));
};
