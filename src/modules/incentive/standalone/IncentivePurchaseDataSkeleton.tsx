import { StyleSheet } from 'react-native';
import { Bone, SkeletonGroup } from '@/components/Skeleton';

/** Holds the place of a file while it is stored. */
export const IncentivePurchaseDataSkeleton = () => (
  <SkeletonGroup>
    <Bone style={styles.block} />
  </SkeletonGroup>
);

const styles = StyleSheet.create({ block: { width: '100%', height: 82, borderRadius: 16 } });
