import { Dimensions, PixelRatio } from 'react-native';

/** "50%" of the window's width in points, to the nearest pixel of the screen. */
export const widthPercentageToDP = (percentage: string) =>
  PixelRatio.roundToNearestPixel(
    (Dimensions.get('window').width * Number.parseFloat(percentage)) / 100,
  );
