/*
 * Draws a phone with an arrow badge over its lower right corner, on a pale disc. At 0.62 the phone
 * measures 62 × 124 and ends at 100, 134, inside the canvas; the badge comes after it and so
 * covers its edge.
 */
import { memo } from 'react';
import { Circle, G, Path } from 'react-native-svg';
import { Illustration, type IllustrationProps } from './Illustration';
import { green, lime, teal, white } from './palette';
import { Mark, Phone } from './Things';

/** A phone receives a new version. */
export const UpdateIllustration = memo(function UpdateIllustration(props: IllustrationProps) {
  // `props` are spread after `canvas`, so a `canvas` among them would win.
  return (
    <Illustration canvas={[145, 144]} {...props}>
      <Circle cx={72} cy={74} r={66} fill={green.pale} />
      <G transform="translate(38 10) scale(0.62)">
        <Phone screen={teal.base}>
          <G transform="translate(25 52) scale(1.2)">
            <Mark color={lime} />
          </G>
        </Phone>
      </G>
      <Circle cx={106} cy={104} r={25} fill={green.base} />
      <Path
        d="M106 92v21M97 105l9 9l9 -9"
        fill="none"
        stroke={white}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Illustration>
  );
});
