/*
 * Draws the bag from vector shapes, scaled to the requested size. It is memoized, so it is drawn
 * again only when its props change.
 */
import { memo } from 'react';
import { Circle, Path } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '@/components/illustrations/Illustration';

/** A shopping bag. */
export const Bag = memo(function Bag({ width = 56, height = 60, title }: IllustrationProps) {
  // Later shapes cover earlier ones. The purple handle comes first and disappears behind the bag,
  // while the orange one comes last and ends in the two holes at 17 and 37.
  return (
    <Illustration canvas={[56, 60]} width={width} height={height} title={title}>
      <Path
        d="M19 22V13a10 10 0 0 1 20 0v9"
        fill="none"
        stroke="#441960"
        strokeWidth={3}
        strokeLinecap="round"
      />
      <Path d="M7 18H49L53 55a4 4 0 0 1-4 4H7a4 4 0 0 1-4-4Z" fill="#30C630" />
      <Path d="M41 18H49L53 55a4 4 0 0 1-4 4H43Z" fill="#2AA82A" />
      <Path d="M7 18H49L49.5 22.500H6.500Z" fill="#2F3D60" fillOpacity={0.35} />
      <Circle cx={17} cy={27} r={2.5} fill="#2F3D60" />
      <Circle cx={37} cy={27} r={2.5} fill="#2F3D60" />
      <Path
        d="M17 27V17a10 10 0 0 1 20 0V27"
        fill="none"
        stroke="#EF8050"
        strokeWidth={3}
        strokeLinecap="round"
      />
    </Illustration>
  );
});
