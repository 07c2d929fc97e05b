import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

/**
 * The part of a screen above its list. With large letters it scrolls, and takes at most 40 % of the height.
 * The rest is for the list, and in the old statements also for the months above it. On short screens even
 * slightly enlarged letters would leave the list too little room.
 */
export const AboveList = ({ children }: PropsWithChildren) => {
  const { height, fontScale } = useWindowDimensions();
  const isShort = height / fontScale < 520;
  const areLettersLarge = fontScale > (isShort ? 1 : 1.25);
  if (!areLettersLarge) return children;
  return (
    <ScrollView bounces={false} style={styles.part}>
      {children}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  part: { flexGrow: 0, flexShrink: 0, maxHeight: '40%' },
});
