/*
 * Keeps the messages for the user in React state and builds the functions that add and remove
 * them. These functions share one state setter and compute each new queue from the current one, so
 * calls that come close together don't overwrite each other. An effect watches the queue and takes
 * messages off its end, one at a time, until it is empty.
 */
import { useEffect, useState } from 'react';
import { useSessionReset } from '@/services/session-reset';
import { uuid } from '@/services/text';
import type {
  AlertOptions,
  ClosableAlertOptions,
  SnackBarAlert,
  SnackBarType,
  Status,
} from './types';

const TIME_ON_SCREEN = 5000;

/**
 * The queue of messages, the newest first. When the queue has not changed for five seconds, the oldest
 * message is removed.
 */
export function useSnackBarQueue(): { alerts: SnackBarAlert[]; status: Status } {
  const [alerts, setAlerts] = useState<SnackBarAlert[]>([]);
  // Created once, so the functions stay the same between renders and callbacks that depend on them
  // are not rebuilt.
  const [status] = useState(() => createStatus(setAlerts));

  // The next person must not see these messages. Requests that a sign-out cancels may add some, too.
  useSessionReset(status.removeErrors);

  // Each change restarts the timer: with A added at 0 s and B at 3 s, A goes at 8 s and B at 13 s.
  useEffect(() => {
    if (alerts.length === 0) return;
    const timer = setTimeout(() => setAlerts((queue) => queue.slice(0, -1)), TIME_ON_SCREEN);
    return () => clearTimeout(timer);
  }, [alerts]);

  return { alerts, status };
}

type SetAlerts = (update: (queue: SnackBarAlert[]) => SnackBarAlert[]) => void;

function createStatus(setAlerts: SetAlerts): Status {
  const handleDismiss = (id: string) =>
    setAlerts((queue) => queue.filter((alert) => alert.id !== id));

  const add = (type: SnackBarType, options: ClosableAlertOptions, defaultMessage?: string) => {
    const alert: SnackBarAlert = {
      id: uuid(),
      type,
      message: options.message || defaultMessage,
      action: options.action ?? null,
      autoHideDuration: options.autoHideDuration ?? null,
      isVorna: options.isVorna ?? null,
      closeOption: options.closeOption,
      handleDismiss,
    };
    setAlerts((queue) => [alert, ...queue]);
  };
  // Passes on four named options and so drops closeOption; addAlert and addWarning call add
  // directly, which keeps it.
  const typed =
    (type: SnackBarType, defaultMessage?: string) =>
    ({ message, action, autoHideDuration, isVorna }: AlertOptions = {}) =>
      add(type, { message, action, autoHideDuration, isVorna }, defaultMessage);

  const addValidationError = typed('error', 'Favor revise seu formulário.');
  const addConnectionError = typed('info', 'Sem conexão de Internet.');
  return {
    addAlert: ({ type = 'default', ...options }) => add(type, options),
    addInfo: typed('info'),
    addError: typed('error'),
    addWarning: (options) => add('warning', options),
    addSuccess: typed('success', 'Sucesso!'),
    addInfoBlue: typed('infoBlue', 'Sucesso!'),
    addApiError: typed('error', 'Alguma coisa deu errado.'),
    addConnectionError: (options) =>
      addConnectionError({ ...options, autoHideDuration: options?.autoHideDuration ?? Infinity }),
    addValidationError: (options) => addValidationError(isOptions(options) ? options : undefined),
    removeErrors: () => setAlerts(() => []),
  };
}

/**
 * Undefined counts as options, too, which is harmless because typed then falls back to an empty
 * object.
 */
const isOptions = (options?: AlertOptions | readonly unknown[]): options is AlertOptions =>
  !Array.isArray(options);
