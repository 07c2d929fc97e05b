/*
 * Draws one short bar for a heading and four longer lines of uneven width as a placeholder for
 * text that is loading.
 */
import { StyleSheet } from 'react-native';
import { Bone, SkeletonGroup } from '@/components/Skeleton';

/** A heading and names that are on their way. */
export const LinesSkeleton = () => (
  <SkeletonGroup style={styles.group}>
    <Bone style={styles.heading} />
    {widths.map((width) => (
      <Bone key={width} style={[styles.line, { width }]} />
    ))}
  </SkeletonGroup>
);

/**
 * Each width is also the React key of its line, so no value may appear twice.
 */
const widths = ['64%', '48%', '72%', '40%'] as const;

const styles = StyleSheet.create({
  group: { gap: 36, paddingTop: 4 },
  heading: { width: 88, height: 16 },
  line: { height: 16 },
});
