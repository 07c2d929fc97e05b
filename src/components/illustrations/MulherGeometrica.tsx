/*
 * Shows a figure holding two cable ends that almost meet in front of the chest. One component
 * draws a hand, cable and sleeve for the left side, and a mirrored group reuses it for the right;
 * only the plug passed as children differs. The plug is painted after the cable and before the
 * fist, so the fist closes over its near end.
 */
import { memo, type ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Fist } from './Hand';
import { Illustration, type IllustrationProps } from './Illustration';
import { Face, RaisedForearm, Torso } from './Person';
import { ink, orange, type Skin, skins, sun, teal, white } from './palette';
import { Sparks, Stage } from './Stage';

/** A woman looks at the two ends of a cable that came apart. */
export const MulherGeometrica = memo(function MulherGeometrica(props: IllustrationProps) {
  // Both cable hands need the same tone as the face, so it is passed on to them.
  const skin = skins.brown;
  // Mirroring about x 0 keeps the ends symmetrical. The left pins stop about 1 unit short of the
  // middle and the white block starts about 8 units past it, which leaves the visible gap. The
  // sparks sit at x 180, the figure's own offset.
  return (
    <Illustration canvas={[360, 310]} {...props}>
      <Stage color={teal.pale}>
        <G transform="translate(180 174) scale(1.2)">
          <Face skin={skin} hair={ink} mouth="unsure" tilt={4} lashes behind={<Curls />}>
            <Path
              d="M-28 -58C-36 -104 36 -104 28 -58C26 -70 20 -79 8 -80C0 -85 -8 -84 -14 -79C-22 -77 -26 -70 -28 -58Z"
              fill={ink}
            />
            <Circle cx={-29} cy={-43} r={3.6} fill={sun} />
            <Circle cx={29} cy={-43} r={3.6} fill={sun} />
          </Face>
          <Torso cloth={orange} trim={orange.shade} skin={skin} />
          <CableEnd skin={skin}>
            <Rect x={12} y={-38} width={20} height={21} rx={4} fill={ink} />
            <Path d="M32 -32.5H39M32 -22.5H39" stroke={ink} strokeWidth={3} strokeLinecap="round" />
          </CableEnd>
          <G transform="scale(-1 1)">
            <CableEnd skin={skin}>
              <Rect x={12} y={-40} width={20} height={25} rx={5} fill={white} />
              <Path
                d="M25 -32.5H31M25 -22.5H31"
                stroke={ink}
                strokeWidth={3}
                strokeLinecap="round"
              />
            </CableEnd>
          </G>
        </G>
      </Stage>
      <Sparks color={sun} d="M180 212v-12M170 216l-7 -8M190 216l7 -8" />
    </Illustration>
  );
});

/** A hand with one end of the cable, on the left of the picture. */
const CableEnd = ({ skin, children }: { skin: Skin; children: ReactNode }) => (
  <>
    <G transform="translate(-42 78) rotate(4)">
      <Path
        d="M-12 -28C-34 -30 -44 -14 -40 8C-38 20 -34 30 -36 44"
        fill="none"
        stroke={teal.base}
        strokeWidth={5}
        strokeLinecap="round"
      />
      {children}
      <Fist skin={skin} x={0} y={0} scale={0.9} />
    </G>
    <G transform="translate(-43 84) rotate(24)">
      <RaisedForearm cloth={orange} />
    </G>
  </>
);

/**
 * Passed as `behind`, so the face paints it before the neck and gives it the head's tilt. The
 * outer circles reach x ±58, well past the ears.
 */
const Curls = () => (
  <G fill={ink}>
    <Circle cx={0} cy={-92} r={34} />
    <Circle cx={-28} cy={-82} r={25} />
    <Circle cx={28} cy={-82} r={25} />
    <Circle cx={-38} cy={-60} r={20} />
    <Circle cx={38} cy={-60} r={20} />
  </G>
);
