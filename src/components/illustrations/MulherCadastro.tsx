import { memo } from 'react';
import { G, Path, Rect } from 'react-native-svg';
import { Fingers, Fist } from './Hand';
import { Illustration, type IllustrationProps } from './Illustration';
import { Arm, Face, Torso } from './Person';
import { green, grey, ink, orange, purple, skins, sun, white } from './palette';
import { Sparks, Stage } from './Stage';
import { TextLines } from './Things';

/** A woman fills in data on a clipboard. */
export const MulherCadastro = memo(function MulherCadastro(props: IllustrationProps) {
  const skin = skins.tan;
  return (
    <Illustration canvas={[299, 272]} {...props}>
      <G transform="translate(-0.5 8) scale(0.833)">
        <Stage color={orange.pale}>
          <G transform="translate(176 172)">
            <Face
              skin={skin}
              hair={ink}
              tilt={5}
              ears={false}
              behind={
                <Path
                  d="M0 -108C40 -108 44 -74 42 -52C41 -34 46 -24 36 -12C12 -4 -12 -4 -36 -12C-46 -24 -41 -34 -42 -52C-44 -74 -40 -108 0 -108Z"
                  fill={ink}
                />
              }
            >
              <Path
                d="M-35 -48C-40 -100 -16 -108 0 -108C16 -108 40 -100 35 -48C32 -66 30 -74 26 -80H-26C-30 -74 -32 -66 -35 -48Z"
                fill={ink}
              />
              <G fill="none" stroke={purple.shade} strokeWidth={2.6}>
                <Path d="M-20 -58a9 9 0 1 0 18 0a9 9 0 1 0 -18 0M2 -58a9 9 0 1 0 18 0a9 9 0 1 0 -18 0M-2 -59Q0 -61 2 -59" />
              </G>
            </Face>
            <Torso color={green.base} trim={green.shade} skin={skin} />
            <Arm d="M78 98L62 92" color={green.base} edge={green.shade} />
            <Arm d="M58 36Q76 54 80 92" color={green.base} />
            <G transform="translate(-14 30) rotate(7)">
              <Rect width={78} height={98} rx={8} fill={purple.shade} />
              <Rect x={7} y={12} width={64} height={79} rx={3} fill={white} />
              <Rect x={26} y={-5} width={26} height={14} rx={5} fill={grey.shade} />
              <TextLines x={15} y={24} widths={[40, 26, 46, 34]} gap={13} />
              <TextLines x={15} y={76} widths={[22]} color={purple.base} />
            </G>
            <G transform="translate(62 98) rotate(-8) scale(-1 1)">
              <Fingers skin={skin} />
            </G>
            <Arm d="M-78 104L-50 102" color={green.base} edge={green.shade} />
            <Arm d="M-58 36Q-76 56 -81 96" color={green.base} />
            <Path d="M-2 82L-34 112" stroke={orange.base} strokeWidth={6} strokeLinecap="round" />
            <Path d="M2 78L-2 82" stroke={ink} strokeWidth={4} strokeLinecap="round" />
            <Fist skin={skin} x={-40} y={101} turn={62} scale={0.92} />
          </G>
        </Stage>
        <Sparks color={sun} d="M46 96v16M38 104h16M322 122v12M316 128h12" />
      </G>
    </Illustration>
  );
});
