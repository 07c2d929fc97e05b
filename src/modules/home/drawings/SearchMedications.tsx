/*
 * Draws the package and the magnifying glass on a canvas of 88 by 88, at 50 by 50 by default. The
 * larger variant presets 88 on both sides, which the caller's props can replace.
 */
import { memo } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '@/components/illustrations/Illustration';

/** A package of medicine under a magnifying glass. */
export const SearchMedications = memo(function SearchMedications({
  width = 50,
  height = 50,
  title,
}: IllustrationProps) {
  // The glass must come last, because its lens is translucent and lets the package show through.
  // The handle starts about 15.8 from the lens's centre, just inside the ring's outer edge at 14 +
  // 2 = 16, so the two join without a gap.
  return (
    <Illustration canvas={[88, 88]} width={width} height={height} title={title}>
      <Circle cx={44} cy={44} r={44} fill="#FD9B90" fillOpacity={0.1} />
      <Path d="M16 34L24 26H62L54 34Z" fill="#E0BF8D" />
      <Path d="M54 34L62 26V58L54 66Z" fill="#E0BF8D" />
      <Rect x={16} y={34} width={38} height={32} fill="#F2DBB6" />
      <Rect x={16} y={44} width={38} height={12} fill="#F7931E" />
      <Path d="M54 44L62 36V48L54 56Z" fill="#DD7D1D" />
      <Path d="M33 46.500h4v3h3v4h-3v1h-4v-1h-3v-4h3Z" fill="#FFFFFF" />
      <G strokeLinecap="round">
        <Path d="M67 45L76 57" stroke="#005357" strokeWidth={6} />
        <Circle
          cx={58}
          cy={32}
          r={14}
          fill="#B1E8ED"
          fillOpacity={0.85}
          stroke="#005357"
          strokeWidth={4}
        />
      </G>
    </Illustration>
  );
});

/** The drawing in a larger size. */
export const SearchMedicationsBig = (props: IllustrationProps) => (
  <SearchMedications width={88} height={88} {...props} />
);
