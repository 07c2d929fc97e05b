/*
 * Draws one centred loading shape; the style from `useUprightCard` comes last, so it wins over
 * `alignSelf` if both set it.
 */
import { StyleSheet } from 'react-native';
import { Bone, SkeletonGroup } from '@/components/Skeleton';
import { useUprightCard } from './cardSizes';

/** An upright card that is on its way. */
export const CardVerticalSkeleton = () => {
  const { style } = useUprightCard();
  return (
    <SkeletonGroup>
      <Bone style={[styles.card, style]} />
    </SkeletonGroup>
  );
};

const styles = StyleSheet.create({ card: { alignSelf: 'center' } });
