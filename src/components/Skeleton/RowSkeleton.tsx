/*
 * Draws the rows inside one `SkeletonGroup`, so they fade together and count as one loading
 * element. The bones that hold other bones stay without colour and only arrange them.
 */
import { StyleSheet } from 'react-native';
import { Bone, SkeletonGroup } from './Skeleton';

/** Grey shapes for the rows of a list that is loading. */
export const RowSkeleton = ({ rows = 3, hasIcon = true }: { rows?: number; hasIcon?: boolean }) => (
  <SkeletonGroup>
    {Array.from({ length: rows }, (_, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a row is its position
      <Bone key={position} style={styles.row}>
        {hasIcon && <Bone style={styles.icon} />}
        <Bone style={styles.texts}>
          <Bone style={styles.title} />
          <Bone style={styles.description} />
        </Bone>
        <Bone style={styles.end} />
      </Bone>
    ))}
  </SkeletonGroup>
);

/**
 * With an icon a row is 40 + 2 × 16 = 72 high. Without one the texts decide: 16 + 8 + 12 = 36, so
 * 68.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  icon: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1, gap: 8 },
  title: { width: '70%', height: 16 },
  description: { width: '40%', height: 12 },
  end: { width: 64, height: 16 },
});
