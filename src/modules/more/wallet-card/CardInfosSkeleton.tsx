/*
 * Draws grey placeholders in the shape of the card's fields: one wide field, then two rows of two.
 */
import { StyleSheet } from 'react-native';
import { Bone, SkeletonGroup } from '@/components/Skeleton';
import { theme } from '@/theme';

/** Shown while the card's data are being loaded. */
export const CardInfosSkeleton = () => (
  <SkeletonGroup style={styles.fields}>
    <Field isWide />
    <Row />
    <Row />
  </SkeletonGroup>
);

const Row = () => (
  <Bone style={styles.row}>
    <Field />
    <Field />
  </Bone>
);

/**
 * `isWide` lengthens only the value's bar, from 56% to 88% of the field.
 */
const Field = ({ isWide = false }) => (
  <Bone style={styles.field}>
    <Bone style={styles.label} />
    <Bone style={[styles.value, isWide && styles.wide]} />
  </Bone>
);

const { space } = theme.v2;

/**
 * The `fields` and `row` gaps equal those in `CardInfos`, which keeps the spacing steady when the
 * data replace the placeholders.
 */
const styles = StyleSheet.create({
  fields: { gap: space.lg },
  row: { flexDirection: 'row', gap: space.md },
  field: { flex: 1, gap: space.xs },
  label: { width: 64, height: 14 },
  value: { width: '56%', height: 24 },
  wide: { width: '88%' },
});
