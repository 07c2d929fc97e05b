/*
 * Measures the window in points, with a correction for tall status bars on Android.
 */
import { Dimensions, Platform, StatusBar } from 'react-native';

/** The usable height of the screen in points. */
export function getScreenHeight(): number {
  const windowHeight = Dimensions.get('window').height;
  if (Platform.OS !== 'android') return windowHeight;

  const screenHeight = Dimensions.get('screen').height;
  const statusBarHeight = StatusBar.currentHeight;
  // The window's height stands if it equals the screen's or the bar has at most 24 points.
  // Otherwise a screen of 900 with a bar of 40 gives 860.
  if (screenHeight === windowHeight || !statusBarHeight || statusBarHeight <= 24) {
    return windowHeight;
  }
  return screenHeight - statusBarHeight;
}

export function getScreenDimensions(): { width: number; height: number } {
  const { width, height } = Dimensions.get('window');
  return { width, height };
}
