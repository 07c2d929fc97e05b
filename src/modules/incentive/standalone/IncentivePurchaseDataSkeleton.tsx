import { StyleSheet } from 'react-native';
import { Bone, SkeletonGroup } from '@/components/Skeleton';

/** Shown in place of a file while it is uploaded. */
export const IncentivePurchaseDataSkeleton = () => (
  <SkeletonGroup>
    <Bone style={styles.block} />
  </SkeletonGroup>
);

const styles = StyleSheet.create({ block: { width: '100%', height: 82, borderRadius: 16 } });
