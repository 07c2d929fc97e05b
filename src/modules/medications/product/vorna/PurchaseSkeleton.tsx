/*
 * Draws placeholders for a product's purchase rules: a large block for the answer, a heading line
 * and two pills side by side for the options.
 */
import { StyleSheet } from 'react-native';
import { Bone, SkeletonGroup } from '@/components/Skeleton';
import { theme } from '@/theme';

/** The card's rules for a product are on their way. */
export const PurchaseSkeleton = () => (
  <SkeletonGroup style={styles.column}>
    <Bone style={styles.answer} />
    <Bone style={styles.heading} />
    <Bone style={styles.options}>
      <Bone style={styles.option} />
      <Bone style={styles.option} />
    </Bone>
  </SkeletonGroup>
);

const { border, space } = theme.v2;

/**
 * The heading's top margin adds to the column's gap, so `space.md + space.xs` separates it from
 * the block above. A radius of 18 is half the option's height of 36, which makes its ends fully
 * round.
 */
const styles = StyleSheet.create({
  column: { gap: space.md },
  answer: { height: 184, borderRadius: border.radius.md },
  heading: { width: '80%', height: 18, marginTop: space.xs },
  options: { flexDirection: 'row', gap: space.xs },
  option: { width: 132, height: 36, borderRadius: 18 },
});
