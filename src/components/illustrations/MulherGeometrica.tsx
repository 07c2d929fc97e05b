import { memo } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Fist } from './Hand';
import { Illustration, type IllustrationProps } from './Illustration';
import { Arm, Face, Torso } from './Person';
import { ink, orange, skins, sun, teal, white } from './palette';
import { Sparks, Stage } from './Stage';

/** A woman looks at the two ends of a cable that came apart. */
export const MulherGeometrica = memo(function MulherGeometrica(props: IllustrationProps) {
  const skin = skins.brown;
  return (
    <Illustration canvas={[360, 310]} {...props}>
      <Stage color={teal.pale}>
        <G transform="translate(180 176)">
          <Face skin={skin} hair={ink} mouth="unsure" tilt={4} behind={<Curls />}>
            <Path
              d="M-32 -66C-38 -108 38 -108 32 -66C27 -78 18 -86 4 -86C-12 -86 -26 -80 -32 -66Z"
              fill={ink}
            />
            <Circle cx={-31} cy={-43} r={4} fill={sun} />
            <Circle cx={31} cy={-43} r={4} fill={sun} />
          </Face>
          <Torso color={orange.base} trim={orange.shade} skin={skin} />
          <Arm d="M-76 96L-52 80" color={orange.base} edge={orange.shade} />
          <Arm d="M76 96L52 80" color={orange.base} edge={orange.shade} />
          <Path
            d="M-52 62C-66 50 -96 62 -112 40M52 62C66 50 96 66 116 34"
            fill="none"
            stroke={teal.base}
            strokeWidth={6}
            strokeLinecap="round"
          />
          <Arm d="M-58 36Q-74 54 -80 92" color={orange.base} />
          <Arm d="M58 36Q74 54 80 92" color={orange.base} />
          <Rect x={-30} y={55} width={16} height={22} rx={4} fill={ink} />
          <Path d="M-14 61h8M-14 71h8" stroke={ink} strokeWidth={3.4} strokeLinecap="round" />
          <Rect x={14} y={53} width={18} height={26} rx={5} fill={white} />
          <Path d="M18 61h6M18 71h6" stroke={ink} strokeWidth={3.4} strokeLinecap="round" />
          <Fist skin={skin} x={-50} y={80} turn={22} />
          <Fist skin={skin} x={50} y={80} turn={-22} mirrored />
        </G>
      </Stage>
      <Sparks color={sun} d="M180 218v-12M170 222l-7 -8M190 222l7 -8" />
    </Illustration>
  );
});

const Curls = () => (
  <G fill={ink}>
    <Circle cx={0} cy={-92} r={34} />
    <Circle cx={-28} cy={-82} r={25} />
    <Circle cx={28} cy={-82} r={25} />
    <Circle cx={-38} cy={-60} r={20} />
    <Circle cx={38} cy={-60} r={20} />
  </G>
);
