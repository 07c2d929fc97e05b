/*
 * Paints three family figures inside the stage and a card in front of them. The figures overlap by
 * paint order, with the child last and therefore in front of the parents. The card is outside the
 * stage group and follows it, so it covers whatever it overlaps.
 */
import { memo } from 'react';
import { G, Path, Rect } from 'react-native-svg';
import { theme } from '@/theme';
import { Child, Father, Mother } from './Family';
import { Illustration, type IllustrationProps } from './Illustration';
import { grey, sun, white } from './palette';
import { Sparks, Stage } from './Stage';

/**
 * Read once when the module loads. It fills the card and also draws the pulse line, which
 * therefore looks cut out of the white heart. The lighter curve on the card is a fixed colour and
 * does not follow the theme.
 */
const blue = theme.v2.palette.partners.ruvo.primary;

/** A family behind the partner's health card. */
export const RuvoBackground = memo(function RuvoBackground(props: IllustrationProps) {
  // The card turns about its top left corner at 206, 212, not its centre. Its lower right corner
  // lands near 339, 274, inside the 360 × 310 canvas.
  return (
    <Illustration canvas={[360, 310]} {...props}>
      <Stage color="#DCE5FF">
        <G transform="translate(124 178) scale(0.98)">
          <Mother />
        </G>
        <G transform="translate(238 170) scale(0.98)">
          <Father />
        </G>
        <G transform="translate(180 232) scale(0.86)">
          <Child />
        </G>
      </Stage>
      <G transform="translate(206 212) rotate(-7)">
        <HealthCard />
      </G>
      <Sparks color={sun} d="M48 96l-12 -8M40 122H26M66 70l-6 -13" />
    </Illustration>
  );
});

/** 124 × 78, with a heart that beats. */
const HealthCard = () => (
  <>
    <Rect width={124} height={78} rx={10} fill={blue} />
    <Path
      d="M74 0H114A10 10 0 0 1 124 10V68A10 10 0 0 1 114 78H44C70 64 82 36 74 0Z"
      fill="#2A59FF"
    />
    <Path
      d="M94 56C80 46 74 38 74 30C74 23 79 19 85 19C89 19 92 21 94 25C96 21 99 19 103 19C109 19 114 23 114 30C114 38 108 46 94 56Z"
      fill={white}
    />
    <Path
      d="M77 35H86L90 28L96 43L100 35H111"
      fill="none"
      stroke={blue}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Rect x={14} y={16} width={34} height={6} rx={3} fill={white} />
    <Rect x={14} y={48} width={46} height={5} rx={2.5} fill={grey.light} />
    <Rect x={14} y={59} width={30} height={5} rx={2.5} fill={grey.light} />
  </>
);
