/**
 * Stands in for a file of react-native-web. Browsers animate without a native driver, but components
 * for phones ask for one, and the original would warn each time the app starts.
 */
export {
  default,
  generateNewAnimationId,
} from 'react-native-web/dist/vendor/react-native/Animated/NativeAnimatedHelper';

export const shouldUseNativeDriver = () => false;
