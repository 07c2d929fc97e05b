import { type PropsWithChildren, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { areTapsHeld } from './taps';

/** The two taps of a double tap are at most this many points apart, which is a finger's width. */
const FINGER = 40;

/**
 * Ignores the second of two quick taps, which would press a button that the user has not read yet. Lists,
 * maps and web pages can't scroll by a touch that this view takes. So it only takes a touch at the place of
 * the last one.
 */
export const TapGuard = ({ children }: PropsWithChildren) => {
  const last = useRef({ pageX: Infinity, pageY: Infinity });

  const takesTouch = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const distance = Math.hypot(pageX - last.current.pageX, pageY - last.current.pageY);
    last.current = { pageX, pageY };
    return areTapsHeld() && distance <= FINGER;
  };

  return (
    <View testID="tapGuard" onStartShouldSetResponderCapture={takesTouch} style={styles.fill}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
