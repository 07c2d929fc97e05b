export { useFocusEffect, useIsFocused, useScrollToTop } from '@react-navigation/native';
export { type Entry, type Navigation, type Target, useNavigation } from './useNavigation';
export { useRoute } from './useRoute';
export { useScreenFocus } from './useScreenFocus';
export { useWhenReady } from './useWhenReady';
