export { InitializingNavigator } from './Navigator';
export { INITIALIZING_SCREEN } from './routes';
