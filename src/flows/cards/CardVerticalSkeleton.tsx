import { StyleSheet } from 'react-native';
import { Bone, SkeletonGroup } from '@/components/Skeleton';
import { uprightCard } from './cardSizes';

/** An upright card that is on its way. */
export const CardVerticalSkeleton = () => (
  <SkeletonGroup>
    <Bone style={styles.card} />
  </SkeletonGroup>
);

const styles = StyleSheet.create({ card: { ...uprightCard, alignSelf: 'center' } });
