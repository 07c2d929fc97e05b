/*
 * Composes a figure holding a board in one hand and writing with the other. Depth comes only from
 * paint order: the holding arm goes before the board and its fingers after it, so the board sits
 * between them. The writing hand and its sleeve come last, over everything else in the figure. The
 * pen is a child of that hand, which paints it between palm and fingers.
 */
import { memo } from 'react';
import { G, Path, Rect } from 'react-native-svg';
import { Fingers, WritingHand } from './Hand';
import { Illustration, type IllustrationProps } from './Illustration';
import { Face, RaisedForearm, Torso } from './Person';
import { green, grey, ink, orange, purple, skins, sun, teal, white } from './palette';
import { Sparks, Stage } from './Stage';
import { TextLines } from './Things';

/** A woman fills in data on a clipboard. */
export const MulherCadastro = memo(function MulherCadastro(props: IllustrationProps) {
  // Face, neckline, gripping fingers and writing hand all take this one tone.
  const skin = skins.tan;
  // Size and title are defaults, since the caller's props are spread after them. An explicit
  // undefined still replaces them: the width would fall back to the canvas's 299, and without a
  // title screen readers skip the picture. The inner scale of 0.833 fits a 360-wide scene into 299
  // units (360 × 0.833 ≈ 299.9). At the default size the view box grows by 310 / 272 ≈ 1.14, so
  // the scene appears at about 0.95.
  return (
    <Illustration
      canvas={[299, 272]}
      width={360}
      height={310}
      title="Imagem de uma mulher preenchendo dados em uma prancheta"
      {...props}
    >
      <G transform="translate(-0.5 8) scale(0.833)">
        <Stage color={orange.pale}>
          <G transform="translate(176 168) scale(1.2)">
            <Face
              skin={skin}
              hair={ink}
              tilt={5}
              ears={false}
              lashes
              behind={
                <Path
                  d="M0 -112C34 -112 46 -90 44 -62C43 -44 47 -30 40 -15C30 -8 18 -12 12 -18H-12C-18 -12 -30 -8 -40 -15C-47 -30 -43 -44 -44 -62C-46 -90 -34 -112 0 -112Z"
                  fill={teal.shade}
                />
              }
            >
              <Path
                d="M0 -112C34 -112 46 -90 44 -62C43 -44 47 -30 40 -15C30 -20 26 -32 26 -48C26 -60 26 -68 24 -74C8 -70 -8 -70 -24 -74C-26 -68 -26 -60 -26 -48C-26 -32 -30 -20 -40 -15C-47 -30 -43 -44 -44 -62C-46 -90 -34 -112 0 -112Z"
                fill={ink}
              />
              <Path
                d="M-21 -54.5a9.6 9.6 0 1 0 19.2 0a9.6 9.6 0 1 0 -19.2 0M1.8 -54.5a9.6 9.6 0 1 0 19.2 0a9.6 9.6 0 1 0 -19.2 0M-1.8 -56Q0 -57.5 1.8 -56"
                fill="none"
                stroke={purple.shade}
                strokeWidth={2.2}
              />
            </Face>
            <Torso cloth={green} trim={green.shade} skin={skin} />
            <G transform="translate(62 92) scale(-1 1) rotate(30)">
              <RaisedForearm cloth={green} />
            </G>
            <G transform="translate(-16 34) rotate(6)">
              <Rect width={70} height={90} rx={7} fill={purple.shade} />
              <Rect x={6} y={10} width={58} height={74} rx={3} fill={white} />
              <Rect x={23} y={-5} width={24} height={13} rx={4.5} fill={grey.shade} />
              <TextLines x={13} y={20} widths={[36, 24, 42, 30]} gap={11.5} />
            </G>
            <G transform="translate(56 96) rotate(-8) scale(-0.9 0.9)">
              <Fingers skin={skin} />
            </G>
            <WritingHand skin={skin} x={-40} y={89} turn={62} scale={0.9}>
              <Path
                d="M-36 -38L14 -43"
                stroke={orange.base}
                strokeWidth={5}
                strokeLinecap="round"
              />
              <Path d="M16 -43.2L25 -44" stroke={ink} strokeWidth={3} strokeLinecap="round" />
            </WritingHand>
            <G transform="translate(-46 92) rotate(58)">
              <RaisedForearm cloth={green} />
            </G>
          </G>
        </Stage>
        <Sparks color={sun} d="M46 96v16M38 104h16M322 122v12M316 128h12" />
      </G>
    </Illustration>
  );
});
