/*
 * Draws four placeholder rows, each with a title, two shorter blocks below it and a circle at the
 * right, in place of a product list.
 */
import { StyleSheet } from 'react-native';
import { Bone, SkeletonGroup } from '@/components/Skeleton';
import { theme } from '@/theme';

/** Products that are on their way. */
export const ProductsSkeleton = () => (
  <SkeletonGroup style={styles.list}>
    {widths.map((width) => (
      <Bone key={width} style={styles.row}>
        <Bone style={styles.texts}>
          <Bone style={[styles.title, { width }]} />
          <Bone style={styles.pack} />
          <Bone style={styles.pill} />
        </Bone>
        <Bone style={styles.heart} />
      </Bone>
    ))}
  </SkeletonGroup>
);

/**
 * Each width is also the React key of its row, so the values must differ. `as const` keeps the
 * literal types that a percentage width needs in a style.
 */
const widths = ['64%', '52%', '72%', '56%'] as const;

const { space } = theme.v2;

/**
 * Paddings and gap use the same tokens as the rows of `ProductItemVorna`, so that products appear
 * where their placeholders were.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: space.lg },
  row: { flexDirection: 'row', gap: space.md, paddingVertical: space.md },
  texts: { flex: 1, gap: 10 },
  title: { height: 18 },
  pack: { width: '84%', height: 14 },
  pill: { width: 168, height: 24, borderRadius: 12 },
  heart: { width: 24, height: 24, borderRadius: 12 },
});
