export { getScreenDimensions, getScreenHeight } from './dimensions';
export { useInsets } from './insets';
export { usePinned, usePinnedHeight } from './pinnedHeight';
export { SafeArea, SafeAreaBottom, type SafeAreaBottomProps } from './SafeArea';
export { Screen, type ScreenProps } from './Screen';
export { useKeyboardHeight } from './useKeyboardHeight';
