import { StyleSheet } from 'react-native';
import { Bone, SkeletonGroup } from './Skeleton';

/** A card that is on its way; the height is that of what comes. */
export const CardSkeleton = ({ height = 120 }: { height?: number }) => (
  <SkeletonGroup>
    <Bone style={[styles.card, { height }]} />
  </SkeletonGroup>
);

const styles = StyleSheet.create({ card: { borderRadius: 16 } });
