/*
 * Builds the padlock from back to front on a pale disc: the shackle, the body, then the lines and
 * eyes of the face. Later shapes cover earlier ones, so their order matters.
 */
import { memo } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from './Illustration';
import { lime, orange, teal, white } from './palette';

/** A padlock that opens with a face. */
export const BiometryIllustration = memo(function BiometryIllustration(props: IllustrationProps) {
  // The shackle's ends reach down to y = 56 while the body starts at y = 50, which hides the round
  // line ends. The corner marks run from 42 to 78 across and from 62 to 86 down, well within the
  // body's 30 to 90 and 50 to 98.
  return (
    <Illustration canvas={[120, 120]} {...props}>
      <Circle cx={60} cy={60} r={56} fill={teal.pale} />
      <Path
        d="M42 56V42A18 18 0 0 1 78 42V56"
        fill="none"
        stroke={orange.base}
        strokeWidth={9}
        strokeLinecap="round"
      />
      <Rect x={30} y={50} width={60} height={48} rx={12} fill={teal.base} />
      <G fill="none" stroke={lime} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M42 66V62H46M74 62H78V66M78 82V86H74M46 86H42V82" />
      </G>
      <Circle cx={54} cy={72} r={2.4} fill={white} />
      <Circle cx={66} cy={72} r={2.4} fill={white} />
      <Path
        d="M54 79Q60 84 66 79"
        fill="none"
        stroke={white}
        strokeWidth={3}
        strokeLinecap="round"
      />
    </Illustration>
  );
});
