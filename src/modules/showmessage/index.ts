export { ShowMessageNavigator } from './Navigator';
