/*
 * Draws placeholder rows while prescriptions load; `rows` of 3 gives three of them, keyed 0, 1 and
 * 2.
 */
import { StyleSheet } from 'react-native';
import { Bone, SkeletonGroup } from '@/components/Skeleton';
import { theme } from '@/theme';

/** Prescriptions that are on their way, below a title if one will come. */
export const PrescriptionSkeleton = ({ rows, hasTitle }: { rows: number; hasTitle?: boolean }) => (
  <SkeletonGroup>
    {hasTitle && <Bone style={styles.title} />}
    {Array.from({ length: rows }, (_, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a row is its position
      <Bone key={position} style={styles.row}>
        <Bone style={styles.picture} />
        <Bone style={styles.texts}>
          <Bone style={styles.name} />
          <Bone style={styles.detail} />
        </Bone>
      </Bone>
    ))}
  </SkeletonGroup>
);

const { space, border } = theme.v2;

/**
 * The picture's 80 by 80 and the row's gap and padding match those of a `PrescriptionItem`, so the
 * content hardly moves when real rows take over. Change them together.
 */
const styles = StyleSheet.create({
  title: { width: 160, height: 24 },
  row: { flexDirection: 'row', gap: space.sm, paddingVertical: space.md },
  picture: { width: 80, height: 80, borderRadius: border.radius.sm },
  texts: { flex: 1, gap: space.xs, paddingTop: space.xxs },
  name: { width: '50%', height: 16 },
  detail: { width: '70%', height: 12 },
});
