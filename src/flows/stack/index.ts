export { lazyScreen } from './lazyScreen';
export { preloadWhenIdle } from './preloadWhenIdle';
export { ScreenLayout } from './ScreenLayout';
export { stackOptions } from './stackOptions';
export { UnavailableScreen } from './UnavailableScreen';
