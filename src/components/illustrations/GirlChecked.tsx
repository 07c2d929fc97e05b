import { memo } from 'react';
import { Circle, G, Path } from 'react-native-svg';
import { Fist } from './Hand';
import { Illustration, type IllustrationProps } from './Illustration';
import { Arm, Crease, Face, Torso } from './Person';
import { green, skins, sun, teal, white } from './palette';
import { Sparks, Stage } from './Stage';

const hair = '#5A2E1C';

/** A smiling woman beside a check mark. */
export const GirlChecked = memo(function GirlChecked(props: IllustrationProps) {
  const skin = skins.fair;
  return (
    <Illustration canvas={[360, 310]} {...props}>
      <Stage color={green.pale}>
        <G transform="translate(186 186)">
          <Face
            skin={skin}
            hair={hair}
            mouth="laugh"
            tilt={4}
            ears={false}
            behind={
              <Path
                d="M0 -110C44 -110 46 -70 44 -44C42 -18 54 -2 44 16C20 24 -22 24 -44 16C-54 -2 -42 -18 -44 -44C-46 -70 -44 -110 0 -110Z"
                fill={hair}
              />
            }
          >
            <Path
              d="M-36 -40C-42 -102 -16 -110 0 -110C16 -110 42 -102 36 -40C32 -62 26 -78 8 -92C-4 -78 -30 -72 -36 -40Z"
              fill={hair}
            />
          </Face>
          <Torso color={teal.base} trim={teal.light} skin={skin} />
          <Crease d="M57 58C62 84 63 110 63 134" color={teal.shade} />
          <Arm d="M-58 36C-76 66 -98 94 -90 100C-80 106 -80 64 -81 36" color={teal.base} />
          <Crease d="M-54 60C-54 84 -60 108 -76 116" color={teal.shade} />
          <Fist skin={skin} x={-82} y={22} turn={-4} />
        </G>
      </Stage>
      <Circle cx={272} cy={78} r={32} fill={green.base} />
      <Path
        d="M257 79l10 11 20 -22"
        fill="none"
        stroke={white}
        strokeWidth={7}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Sparks color={sun} d="M80 138l-8 -10M100 128v-14M120 138l8 -10" />
    </Illustration>
  );
});
