import { Dimensions, PixelRatio } from 'react-native';

/** A part of the window's width, such as "50%", in points. Rounded to whole pixels. */
export const widthPercentageToDP = (percentage: string) => share(percentage, 'width');

/**
 * No screen uses this yet. A part of the window's height, such as "50%", in points. Rounded to
 * whole pixels.
 */
export const heightPercentageToDP = (percentage: string) => share(percentage, 'height');

const share = (percentage: string, side: 'width' | 'height') =>
  PixelRatio.roundToNearestPixel(
    (Dimensions.get('window')[side] * Number.parseFloat(percentage)) / 100,
  );
