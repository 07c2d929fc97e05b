export { SnackBarContext, useStatus } from './SnackBarContext';
export type {
  SnackBarAction,
  SnackBarAlert,
  SnackBarType,
  Status,
} from './types';
export { useAnotherTry } from './useAnotherTry';
export { useSnackBarQueue } from './useSnackBarQueue';
