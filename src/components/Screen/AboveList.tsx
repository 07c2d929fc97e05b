import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

/**
 * The part of a screen above its list. With enlarged letters it scrolls, so that the list keeps 60 % of the
 * height.
 */
export const AboveList = ({ children }: PropsWithChildren) => {
  const isEnlarged = useWindowDimensions().fontScale > 1;
  if (!isEnlarged) return children;
  return (
    <ScrollView bounces={false} style={styles.part}>
      {children}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  part: { flexGrow: 0, flexShrink: 0, maxHeight: '40%' },
});
