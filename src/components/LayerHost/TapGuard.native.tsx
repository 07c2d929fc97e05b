import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { areTapsHeld } from './taps';

/**
 * Ignores the second of two quick taps, which would press a button that the user has not read yet. Lists
 * still scroll and fields still get the focus, because phones don't ask this view about them.
 */
export const TapGuard = ({ children }: PropsWithChildren) => (
  <View testID="tapGuard" onStartShouldSetResponderCapture={areTapsHeld} style={styles.fill}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
