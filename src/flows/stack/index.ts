export { lazyScreen } from './lazyScreen';
export { ScreenLayout } from './ScreenLayout';
export { stackOptions } from './stackOptions';
export { UnavailableScreen } from './UnavailableScreen';
