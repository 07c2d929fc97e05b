/*
 * Draws the map and its pin on a canvas of 88 by 88, at 50 by 50 unless told otherwise. The larger
 * variant only presets 88 and spreads the props afterwards, so a size from the caller wins.
 */
import { memo } from 'react';
import { Circle, Path } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '@/components/illustrations/Illustration';

/** A map with a pharmacy's cross, and a pin above it. */
export const SearchAuthorized = memo(function SearchAuthorized({
  width = 50,
  height = 50,
  title,
}: IllustrationProps) {
  // The three strips of the map meet at x = 34 and x = 54. The pin is drawn after them, and its
  // tip is at 54, 58.
  return (
    <Illustration canvas={[88, 88]} width={width} height={height} title={title}>
      <Circle cx={44} cy={44} r={44} fill="#C1F281" fillOpacity={0.25} />
      <Path d="M14 40L34 32V64L14 72Z" fill="#F2DBB6" />
      <Path d="M34 32L54 40V72L34 64Z" fill="#E0BF8D" />
      <Path d="M54 40L74 32V64L54 72Z" fill="#F2DBB6" />
      <Path d="M21 50l6 9M28 49l-8 11" stroke="#F7931E" strokeWidth={3.5} strokeLinecap="round" />
      <Path
        d="M54 12C43 12 36 20 36 29.500C36 41 54 58 54 58C54 58 72 41 72 29.500C72 20 65 12 54 12Z"
        fill="#005357"
        fillOpacity={0.8}
      />
      <Circle cx={54} cy={29} r={7} fill="#FFFFFF" />
    </Illustration>
  );
});

/** The drawing in a larger size. */
export const SearchAuthorizedBig = (props: IllustrationProps) => (
  <SearchAuthorized width={88} height={88} {...props} />
);
