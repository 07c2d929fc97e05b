export { SnackBarProvider } from './SnackBarProvider';
export { TheSnackbar } from './TheSnackbar';
