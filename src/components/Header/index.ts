export { Header, type HeaderProps } from './Header';
export { useAccessibilityFocus } from './useAccessibilityFocus';
export { useBackButton } from './useBackButton';
export { useBackKey } from './useBackKey';
