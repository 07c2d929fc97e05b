/**
 * Replaces a file of react-native-web. Browsers have no native driver for animations. The original file
 * would print a warning at every start, because components ask for that driver.
 */
export {
  default,
  generateNewAnimationId,
} from 'react-native-web/dist/vendor/react-native/Animated/NativeAnimatedHelper';

export const shouldUseNativeDriver = () => false;
