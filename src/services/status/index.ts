export { SnackBarContext, useStatus } from './SnackBarContext';
export type {
  SnackBarAction,
  SnackBarType,
  Status,
} from './types';
export { useSnackBarQueue } from './useSnackBarQueue';
