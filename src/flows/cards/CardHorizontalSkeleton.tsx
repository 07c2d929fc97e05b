import { StyleSheet } from 'react-native';
import { Bone, SkeletonGroup } from '@/components/Skeleton';
import { lyingCard } from './cardSizes';

/** A lying card that is on its way. */
export const CardHorizontalSkeleton = () => (
  <SkeletonGroup>
    <Bone style={styles.card} />
  </SkeletonGroup>
);

const styles = StyleSheet.create({ card: { ...lyingCard, alignSelf: 'center' } });
