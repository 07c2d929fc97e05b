import { memo } from 'react';
import { G, Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from './Illustration';
import { Arm, Crease, Face, Torso } from './Person';
import { green, lime, orange, skins, teal, white } from './palette';
import { Sparks, Stage } from './Stage';
import { BenefitCard, Mark, Phone, TextLines } from './Things';

const blond = '#FFC94D';
const blondShade = '#EDAE2B';

/** A woman with short blond hair shows the app on her phone and her benefit card. */
export const VornaWoman = memo(function VornaWoman(props: IllustrationProps) {
  const skin = skins.fair;
  return (
    <Illustration canvas={[390, 384]} {...props}>
      <G transform="translate(-66 -55) scale(1.45)">
        <Stage color={orange.base}>
          <G transform="translate(180 178)">
            <Face
              skin={skin}
              hair={blondShade}
              mouth="laugh"
              tilt={-4}
              ears={false}
              behind={
                <Path
                  d="M0 -110C42 -110 46 -76 42 -50C40 -34 34 -26 26 -24H-26C-34 -26 -40 -34 -42 -50C-46 -76 -42 -110 0 -110Z"
                  fill={blondShade}
                />
              }
            >
              <Path
                d="M-36 -44C-46 -104 -12 -114 4 -112C30 -112 44 -94 36 -44C33 -60 32 -72 26 -82C8 -76 -8 -80 -16 -90C-20 -78 -32 -68 -36 -44Z"
                fill={blond}
              />
            </Face>
            <Torso color={green.base} trim={green.shade} skin={skin} />
            <Arm d="M-58 36C-80 66 -98 88 -90 94C-82 98 -82 66 -84 42" color={green.base} />
            <Crease d="M-54 60C-54 84 -62 106 -78 110" color={green.shade} />
            <Arm d="M58 36C80 66 98 88 90 94C82 98 82 66 84 42" color={green.base} />
            <Crease d="M54 60C54 84 62 106 78 110" color={green.shade} />
          </G>
        </Stage>
        <G transform="translate(96 214)">
          <Rect x={-12} y={-34} width={24} height={40} rx={10} fill={skin.base} />
          <G transform="translate(-38 -78) rotate(-8 40 25) scale(0.78)">
            <BenefitCard />
          </G>
          <Path
            d="M-8 -8C-14 -20 -8 -36 0 -40C6 -42 8 -36 5 -30C2 -22 8 -12 10 -4Z"
            fill={skin.base}
            stroke={skin.shade}
            strokeWidth={1.6}
          />
        </G>
        <G transform="translate(264 214)">
          <Rect x={-13} y={-40} width={26} height={46} rx={10} fill={skin.base} />
          <G transform="translate(-25 -106) rotate(6 25 50) scale(0.5)">
            <Phone>
              <Rect y={0} width={88} height={70} rx={12} fill={teal.base} />
              <G transform="translate(30 26)">
                <Mark color={lime} />
              </G>
              <TextLines x={12} y={84} widths={[64, 44]} gap={13} />
              <Rect x={12} y={116} width={30} height={30} rx={8} fill={orange.pale} />
              <Rect x={47} y={116} width={30} height={30} rx={8} fill={green.pale} />
              <Rect x={12} y={156} width={65} height={18} rx={9} fill={lime} />
            </Phone>
          </G>
          {[0, 1, 2].map((finger) => (
            <Rect
              key={finger}
              x={-29}
              y={-38 + finger * 9.5}
              width={15}
              height={9.5}
              rx={4.7}
              fill={skin.base}
              stroke={skin.shade}
              strokeWidth={1.4}
            />
          ))}
          <Path
            d="M13 -2C24 -14 25 -30 19 -42C16 -47 10 -44 11 -38C13 -28 8 -18 2 -10Z"
            fill={skin.base}
            stroke={skin.shade}
            strokeWidth={1.4}
          />
        </G>
        <Sparks color={white} d="M112 76v12M106 82h12M252 74v12M246 80h12" />
      </G>
    </Illustration>
  );
});
