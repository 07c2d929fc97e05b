import { StyleSheet } from 'react-native';
import { Bone, SkeletonGroup } from '@/components/Skeleton';
import { theme } from '@/theme';

/** Grey shapes for two columns of stores that are loading. */
export const SkeletonStoresNearby = () => (
  <SkeletonGroup style={styles.columns}>
    <Store />
    <Store />
  </SkeletonGroup>
);

const Store = () => (
  <Bone style={styles.store}>
    <Bone style={styles.logo} />
    <Bone style={styles.texts}>
      <Bone style={styles.name} />
      <Bone style={styles.address} />
      <Bone style={styles.distance} />
    </Bone>
  </Bone>
);

const { space, border } = theme.v2;

const styles = StyleSheet.create({
  // The second column is cut at the edge of the screen, like the stores that follow.
  columns: { flexDirection: 'row', gap: space.lg, overflow: 'hidden' },
  store: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  logo: { width: 60, height: 60, borderRadius: border.radius.sm },
  texts: { gap: space.xs },
  name: { width: 120, height: 16 },
  address: { width: 150, height: 14 },
  distance: { width: 50, height: 12 },
});
