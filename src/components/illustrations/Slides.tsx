/*
 * Draws the introduction's pictures on one common frame that sets the canvas, background and
 * sparks, so a slide supplies just two colours and its content. Most content goes into an upright
 * phone, whose children use the phone's own small units; hands, cards and portraits beside it use
 * canvas units and must be moved separately. Later elements cover earlier ones, as with the second
 * phone over the first. Caller props are spread before a slide's colours, so they cannot replace
 * them.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { PointingHand } from './Hand';
import { Illustration, type IllustrationProps } from './Illustration';
import { green, grey, lime, orange, purple, skins, sky, sun, teal, white } from './palette';
import { Sparks, Stage } from './Stage';
import { BenefitCard, CheckBadge, Mark, Phone, TextLines } from './Things';

// The pictures of the introduction: what the app offers, and how to begin.

/** Two phones with the app. */
export const AppSlide = (props: IllustrationProps) => (
  <Slide {...props} color={teal.pale} sparks={sun}>
    <G transform="translate(86 66) rotate(-8) scale(0.98)">
      <Phone screen={teal.base}>
        <G transform="translate(23 58) scale(1.3)">
          <Mark color={lime} />
        </G>
        <TextLines x={24} y={112} widths={[40]} color={white} />
      </Phone>
    </G>
    <G transform="translate(176 46) rotate(6) scale(1.06)">
      <Phone>
        <Home />
      </Phone>
    </G>
  </Slide>
);

/** A phone with the menu of the app. */
export const MenuSlide = (props: IllustrationProps) => (
  <Slide {...props} color={purple.pale} sparks={sky.base}>
    <Upright>
      <TextLines x={12} y={24} widths={[44]} color={teal.base} />
      {[teal, orange, purple, green, sky, orange].map(({ base, pale }, index) => {
        // Even indexes go left, odd ones right. With tiles 32 wide the columns cover 10 to 42 and
        // 47 to 79, a gap of 5.
        const x = index % 2 === 0 ? 10 : 47;
        // Two tiles share a row: index 3 gives floor(3 / 2) = 1, so y is 86. Rows are 46 apart and
        // tiles 38 high, which leaves 8 between them; the last row ends at 170.
        const y = 40 + Math.floor(index / 2) * 46;
        // A colour would not work as the key, because orange appears twice in the list.
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the tiles never move
          <G key={index} transform={`translate(${x} ${y})`}>
            <Rect width={32} height={38} rx={8} fill={pale} />
            <Circle cx={16} cy={15} r={7.5} fill={base} />
            <Rect x={7} y={28} width={18} height={4} rx={2} fill={base} opacity={0.5} />
          </G>
        );
      })}
    </Upright>
  </Slide>
);

/** A finger on the button that starts the registration. */
export const RegisterSlide = (props: IllustrationProps) => (
  <Slide {...props} color={orange.pale} sparks={orange.base}>
    <Upright>
      <Rect width={88} height={96} rx={12} fill={teal.base} />
      <G transform="translate(26 34) scale(1.1)">
        <Mark color={lime} />
      </G>
      <TextLines x={14} y={110} widths={[60, 40]} />
      <Rect x={10} y={142} width={68} height={22} rx={8} fill={orange.base} />
      <TextLines x={24} y={150.5} widths={[40]} color={white} />
    </Upright>
    <PointingHand skin={skins.brown} x={246} y={292} turn={-18} scale={1.15} />
  </Slide>
);

/** The form for personal data. */
export const FormSlide = (props: IllustrationProps) => (
  <Slide {...props} color={green.pale} sparks={sun}>
    <Upright>
      <Circle cx={44} cy={42} r={16} fill={teal.pale} />
      <Circle cx={44} cy={37} r={6} fill={teal.base} />
      <Path d="M33 52C35 43 53 43 55 52C49 59 39 59 33 52Z" fill={teal.base} />
      {[70, 98, 126].map((y, field) => (
        <G key={y} transform={`translate(10 ${y})`}>
          <Rect
            width={68}
            height={20}
            rx={6}
            fill={white}
            stroke={field === 2 ? teal.base : grey.light}
            strokeWidth={2}
          />
          <Rect x={7} y={7.5} width={[42, 30, 16][field]} height={5} rx={2.5} fill={grey.base} />
        </G>
      ))}
      <Path d="M36 130v12" stroke={teal.base} strokeWidth={2} />
      <Rect x={10} y={158} width={68} height={18} rx={7} fill={green.base} />
    </Upright>
  </Slide>
);

/** Terms of use and privacy policy, both accepted. */
export const TermsSlide = (props: IllustrationProps) => (
  <Slide {...props} color={teal.pale} sparks={green.base}>
    <G transform="translate(92 62) rotate(-7)">
      <Rect width={122} height={166} rx={10} fill={teal.light} />
      <TextLines x={18} y={24} widths={[56, 86]} color={white} gap={16} />
    </G>
    <G transform="translate(138 62) rotate(4)">
      <Rect width={134} height={182} rx={10} fill={white} />
      <TextLines x={18} y={24} widths={[62]} color={teal.base} />
      <TextLines x={18} y={46} widths={[96, 84, 98, 60, 92, 76]} gap={14} />
      {[138, 158].map((y) => (
        <G key={y} transform={`translate(18 ${y})`}>
          <Rect width={13} height={13} rx={3.5} fill={green.base} />
          <Path
            d="M3.5 6.8l2.4 2.6l4 -4.8"
            fill="none"
            stroke={white}
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <Rect x={21} y={4} width={y === 138 ? 66 : 50} height={5} rx={2.5} fill={grey.base} />
        </G>
      ))}
    </G>
    <G transform="translate(276 92)">
      <CheckBadge radius={25} />
    </G>
  </Slide>
);

/** The home of the app with the family's cards. */
export const HomeSlide = (props: IllustrationProps) => (
  <Slide {...props} color={orange.pale} sparks={sun}>
    <Upright>
      <Home />
    </Upright>
    <G transform="translate(180 166) rotate(-6)">
      <BenefitCard />
    </G>
    {[skins.tan, skins.deep, skins.fair].map(({ base }, person) => (
      <G key={base} transform={`translate(${78 + person * 15} ${116 + person * 44})`}>
        <Circle r={21} fill={white} />
        <Circle r={18} fill={[purple.base, green.base, sky.base][person]} />
        <Circle cy={-4} r={7} fill={base} />
        <Path d="M-12 13C-10 3 10 3 12 13C6 19 -6 19 -12 13Z" fill={white} />
      </G>
    ))}
  </Slide>
);

/**
 * Adds what differs between slides to the props a caller may pass. The frame takes these three
 * out, so only the caller's props reach the illustration.
 */
interface SlideProps extends IllustrationProps {
  /**
   * Background colour, handed to the stage.
   */
  color: string;
  /**
   * One colour for both small crosses at the sides.
   */
  sparks: string;
  /**
   * Painted inside the stage, before the sparks.
   */
  children: ReactNode;
}

/**
 * Sparks keep the same place on every slide, near x 44 and x 322, so content that reaches those
 * edges would lie under them. The canvas is fixed here at 360 × 310, and a caller's width or
 * height only scales it.
 */
const Slide = ({ color, sparks, children, ...props }: SlideProps) => (
  <Illustration canvas={[360, 310]} {...props}>
    <Stage color={color}>{children}</Stage>
    <Sparks color={sparks} d="M44 92v16M36 100h16M322 128v12M316 134h12" />
  </Illustration>
);

/**
 * Holds the one position and scale for the slides with a straight phone. A point at 10, 142 inside
 * moves by 10 × 1.24 and 142 × 1.24 from 118, 40, plus whatever offset the phone itself adds.
 * Changing these numbers means realigning what is drawn over the phone, such as the pointing hand.
 */
const Upright = ({ children }: { children: ReactNode }) => (
  <G transform="translate(118 40) scale(1.24)">
    <Phone>{children}</Phone>
  </G>
);

/**
 * Used on two slides, so a change shows in both. It is laid out 88 units wide with margins of 10.
 * The lime card starts at y 48 while the header ends at 62, so it must be painted after the header
 * to overlap it. Tiles start at x 10, 34 and 58; the last ends at 78, in line with the card's
 * right edge (10 + 68).
 */
const Home = () => (
  <>
    <Path d="M0 12A12 12 0 0 1 12 0H76A12 12 0 0 1 88 12V62H0Z" fill={teal.base} />
    <TextLines x={12} y={24} widths={[30, 50]} color={white} gap={12} />
    <Rect x={10} y={48} width={68} height={34} rx={7} fill={lime} />
    <TextLines x={18} y={58} widths={[26, 40]} color={teal.base} />
    {[0, 1, 2].map((tile) => (
      <G key={tile} transform={`translate(${10 + tile * 24} 94)`}>
        <Rect width={20} height={20} rx={6} fill={[orange.pale, purple.pale, green.pale][tile]} />
        <Circle cx={10} cy={10} r={4.5} fill={[orange.base, purple.base, green.base][tile]} />
      </G>
    ))}
    <TextLines x={10} y={128} widths={[40, 66, 58]} gap={13} />
  </>
);
