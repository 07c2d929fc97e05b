import type { ViewStyle } from 'react-native';
import { Bone, SkeletonGroup } from '@/components/Skeleton';

/** A card that is on its way. */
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

/** In the place of a tile. */
export const CardMinimalSkeleton = () => <CardSkeleton width="100%" height={72} />;

/** In the place of an upright card. */
export const CardVerticalSkeleton = () => <CardSkeleton width={180} height={280} />;

/** In the place of a lying card. */
export const CardHorizontalSkeleton = () => <CardSkeleton width={320} height={220} />;
