export { SnackBarProvider } from './SnackBarProvider';
export { TheSnackbar, type TheSnackbarProps } from './TheSnackbar';
