/*
 * Draws the given number of placeholder rows, each with an icon, a name and an amount. With rows
 * set to 3 it draws three rows, keyed 0 to 2.
 */
import { StyleSheet } from 'react-native';
import { Bone, SkeletonGroup } from '@/components/Skeleton';
import { theme } from '@/theme';

const { border, space } = theme.v2;

/** Balances that are on their way. */
export const BenefitBalanceItemSkeleton = ({ rows }: { rows: number }) => (
  <SkeletonGroup>
    {Array.from({ length: rows }, (_, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a row is its position
      <Bone key={position} style={styles.row}>
        <Bone style={styles.icon} />
        <Bone style={styles.texts}>
          <Bone style={styles.name} />
          <Bone style={styles.amount} />
        </Bone>
      </Bone>
    ))}
  </SkeletonGroup>
);

/**
 * The minimum height of 72 is that of a row in BenefitBalanceItem; change both together, or the
 * content moves when the balances arrive.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md, minHeight: 72 },
  icon: { width: 40, height: 40, borderRadius: border.radius.sm },
  texts: { flex: 1, gap: space.xs },
  name: { width: '40%', height: 12 },
  amount: { width: 96, height: 16 },
});
