/*
 * Builds a half-length figure from shared body parts and adds a shirt collar and cuff in the same
 * white. The fringe is passed as a child of the face, so it turns with the head. The sleeve
 * follows the hand and covers its wrist.
 */
import { memo } from 'react';
import { G, Path } from 'react-native-svg';
import { ThumbUp } from './Hand';
import { Illustration, type IllustrationProps } from './Illustration';
import { Face, RaisedForearm, Torso } from './Person';
import { ink, purple, skins, sky, teal, white } from './palette';
import { Sparks, Stage } from './Stage';

/** A man in purple gives a thumb up. */
export const GuyWithThumb = memo(function GuyWithThumb(props: IllustrationProps) {
  // Goes to the face, the neckline and the hand, which must match.
  const skin = skins.tan;
  // The forearm is drawn for the left, so it is mirrored about its wrist before being moved to x
  // 73; scaling after the move would land it at -73.
  return (
    <Illustration canvas={[360, 310]} {...props}>
      <Stage color={purple.pale}>
        <G transform="translate(170 176) scale(1.2)">
          <Face skin={skin} hair={ink} mouth="smile" tilt={-3}>
            <Path
              d="M-29 -56C-32 -66 -34 -78 -32 -88C-29 -106 -12 -112 4 -109C22 -113 34 -101 33 -84C33 -74 31 -65 29 -56C26 -62 25 -72 21 -79C8 -75 -8 -77 -19 -85C-24 -77 -25 -66 -29 -56Z"
              fill={ink}
            />
            <Path d="M-19 -85C-8 -94 10 -90 24 -97C22 -88 6 -84 -19 -85Z" fill={teal.shade} />
          </Face>
          <Torso cloth={purple} trim={white} neckline="shirt" skin={skin} />
          <ThumbUp skin={skin} x={72} y={30} turn={4} />
          <G transform="translate(73 36) scale(-1 1)">
            <RaisedForearm cloth={purple} cuff={white} />
          </G>
        </G>
      </Stage>
      <Sparks color={sky.base} d="M52 92v16M44 100h16M318 118v12M312 124h12" />
    </Illustration>
  );
});
