export { SnackBarPlace } from './SnackBarPlace';
export { SnackBarProvider } from './SnackBarProvider';
export { TheSnackbar } from './TheSnackbar';
