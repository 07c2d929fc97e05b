import { StyleSheet } from 'react-native';
import { Bone, SkeletonGroup } from './Skeleton';

/** A grey shape for a card that is loading. Give it the height of the card. */
export const CardSkeleton = ({ height = 120 }: { height?: number }) => (
  <SkeletonGroup>
    <Bone style={[styles.card, { height }]} />
  </SkeletonGroup>
);

const styles = StyleSheet.create({ card: { borderRadius: 16 } });
