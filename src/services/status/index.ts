export { SnackBarContext, useStatus } from './SnackBarContext';
export type {
  AlertOptions,
  ClosableAlertOptions,
  SnackBarAction,
  SnackBarAlert,
  SnackBarType,
  Status,
} from './types';
export { useSnackBarQueue } from './useSnackBarQueue';
