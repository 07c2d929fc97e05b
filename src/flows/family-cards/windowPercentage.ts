import { Dimensions, PixelRatio } from 'react-native';

/** "50%" of the window's width in points, to the nearest pixel of the screen. */
export const widthPercentageToDP = (percentage: string) => share(percentage, 'width');

/** The same of its height. */
export const heightPercentageToDP = (percentage: string) => share(percentage, 'height');

const share = (percentage: string, side: 'width' | 'height') =>
  PixelRatio.roundToNearestPixel(
    (Dimensions.get('window')[side] * Number.parseFloat(percentage)) / 100,
  );
