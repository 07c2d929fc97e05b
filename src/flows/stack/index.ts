export { lazyScreen } from './lazyScreen';
export { preloadWhenIdle } from './preloadWhenIdle';
export { ScreenLayout } from './ScreenLayout';
export { signedInStack } from './signedInStack';
export { stackOptions } from './stackOptions';
export { UnavailableScreen } from './UnavailableScreen';
