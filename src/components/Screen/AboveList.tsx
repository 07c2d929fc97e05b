import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

/**
 * The part of a screen above its list. With large letters it scrolls, so that the list keeps 60 % of the
 * height. Slightly enlarged letters leave the list enough room without that.
 */
export const AboveList = ({ children }: PropsWithChildren) => {
  const areLettersLarge = useWindowDimensions().fontScale > 1.25;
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
