/*
 * Tells its story through layers: a tilted phone at the back, a dotted trail, then an envelope at
 * the trail's end. The trail, envelope and sparks use canvas units outside the stage group, so
 * moving the phone does not move them.
 */
import { memo } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from './Illustration';
import { green, orange, purple, sky, sun, teal, white } from './palette';
import { Sparks, Stage } from './Stage';
import { Phone, TextLines } from './Things';

/** A letter leaves a phone for another one. */
export const InviteSent = memo(function InviteSent(props: IllustrationProps) {
  // The trail stops at x 242, the same x as the envelope's centre, so change both together. The
  // envelope is drawn around 0, 0 (-52 to 52 wide), which makes its rotation turn it about its
  // middle. Its flap comes last to cover the top of the fold.
  return (
    <Illustration canvas={[360, 310]} {...props}>
      <Stage color={purple.pale}>
        <G transform="translate(90 80) rotate(-8 46 92) scale(0.92)">
          <Phone>
            <Circle cx={44} cy={46} r={16} fill={green.pale} />
            <Path
              d="M36 46L42 52L53 40"
              fill="none"
              stroke={green.shade}
              strokeWidth={5}
              strokeLinecap="round"
              strokeLinejoin="round"
            />
            <TextLines x={16} y={78} widths={[56, 40]} />
            <Rect x={16} y={112} width={56} height={16} rx={8} fill={teal.base} />
          </Phone>
        </G>
      </Stage>
      <Path
        d="M192 206C222 212 238 198 242 176"
        fill="none"
        stroke={purple.shade}
        strokeWidth={4}
        strokeLinecap="round"
        strokeDasharray="2 12"
      />
      <G transform="translate(242 126) rotate(8) scale(0.92)">
        <Rect x={-52} y={-34} width={104} height={68} rx={9} fill={white} />
        <Path d="M-50 31L-12 -2H12L50 31A9 9 0 0 1 43 34H-43A9 9 0 0 1 -50 31Z" fill={sky.pale} />
        <Path
          d="M-50 -30A9 9 0 0 1 -43 -34H43A9 9 0 0 1 50 -30L9 4A14 14 0 0 1 -9 4Z"
          fill={orange.base}
        />
      </G>
      <Sparks color={sun} d="M316 62l8 -10M330 84h14M296 52v-14" />
    </Illustration>
  );
});
