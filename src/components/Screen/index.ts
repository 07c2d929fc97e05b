export { getScreenDimensions } from './dimensions';
export { useInsets } from './insets';
export { usePinned, usePinnedHeight } from './pinnedHeight';
export { SafeArea, SafeAreaBottom } from './SafeArea';
export { Screen } from './Screen';
export { useKeyboardHeight } from './useKeyboardHeight';
