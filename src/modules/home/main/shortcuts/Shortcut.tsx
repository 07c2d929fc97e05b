/*
 * Draws the placeholder of one shortcut, a circle above a bar for the title.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkeletonContent, type SkeletonNode } from '@/components/SkeletonContent';

/** A grey shape for a shortcut while it loads. */
export const Shortcut = memo(function Shortcut({ isLoading = false }: { isLoading?: boolean }) {
  return (
    <View style={styles.shortcut}>
      <SkeletonContent isLoading={isLoading} layout={skeleton} />
    </View>
  );
});

/**
 * The circle is 64 wide, like the one in Shortchuts.
 */
const skeleton: SkeletonNode[] = [
  { key: 'circle', width: 64, height: 64, borderRadius: 32, marginBottom: 8, alignSelf: 'center' },
  { key: 'title', width: 70, height: 20 },
];

/**
 * The same paddings as a loaded shortcut, so the strip moves less when the real one appears.
 */
const styles = StyleSheet.create({ shortcut: { paddingHorizontal: 16, paddingBottom: 8 } });
