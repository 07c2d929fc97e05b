export { AboveList } from './AboveList';
export { getScreenDimensions } from './dimensions';
export { useInsets } from './insets';
export { usePinned, usePinnedHeight } from './pinnedHeight';
export { SafeArea, SafeAreaBottom } from './SafeArea';
export { Screen } from './Screen';
export { ScreenScroll, type ScreenScrollProps } from './ScreenScroll';
export { AboveTabBar, useBarHeight } from './useBarHeight';
export { useKeyboardHeight } from './useKeyboardHeight';
