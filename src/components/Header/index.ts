export { Header, type HeaderProps } from './Header';
export { ScreenHeader } from './ScreenHeader';
export { useAccessibilityFocus } from './useAccessibilityFocus';
export { useBackButton } from './useBackButton';
export { useBackKey } from './useBackKey';
export { useFocusedBackKey } from './useFocusedBackKey';
export { useWayBack } from './useWayBack';
