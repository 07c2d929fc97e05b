import type { ViewStyle } from 'react-native';
import { Bone, SkeletonGroup } from '@/components/Skeleton';

/** A grey shape for a card that is loading. */
const CardSkeleton = (size: Pick<ViewStyle, 'width' | 'height'>) => (
  <SkeletonGroup>
    <Bone
      style={{
        ...size,
        maxWidth: '100%',
        alignSelf: 'center',
        marginBottom: 4,
        borderRadius: 16,
      }}
    />
  </SkeletonGroup>
);

/** For a tile. */
export const CardMinimalSkeleton = () => <CardSkeleton width="100%" height={72} />;

/** For an upright card. */
export const CardVerticalSkeleton = () => <CardSkeleton width={180} height={280} />;

/** For a lying card. */
export const CardHorizontalSkeleton = () => <CardSkeleton width={320} height={220} />;
