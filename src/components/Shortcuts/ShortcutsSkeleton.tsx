/*
 * Draws the loading state of shortcuts, both as a single tile, which `ShortcutItem` uses for
 * itself, and as a row of such tiles for the whole list.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Bone, SkeletonGroup } from '@/components/Skeleton';

/** Grey shapes for three shortcuts that are loading. */
export const ShortcutsSkeleton = memo(function ShortcutsSkeleton() {
  return (
    <View style={styles.row}>
      <ShortcutItemSkeleton />
      <ShortcutItemSkeleton />
      <ShortcutItemSkeleton />
    </View>
  );
});

export const ShortcutItemSkeleton = memo(function ShortcutItemSkeleton() {
  return (
    <SkeletonGroup style={styles.tile}>
      <Bone style={styles.circle} />
      <Bone style={styles.label} />
    </SkeletonGroup>
  );
});

/**
 * The tile's 124 holds the circle, the margin and the label: 88 + 8 + 20 = 116.
 */
const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 16,
  },
  tile: { width: 88, height: 124, alignItems: 'center' },
  circle: { width: 88, height: 88, borderRadius: 50 },
  label: { width: 88, height: 20, borderRadius: 4, marginTop: 8 },
});
