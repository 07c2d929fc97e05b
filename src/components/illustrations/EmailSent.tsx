/*
 * Paints the envelope in layers: the white body, the pale lower fold, the orange flap and then the
 * face on the flap. Another order would hide parts of it. These layers share one group, so they
 * tilt together, while the lines of movement and the sparks outside it stay level.
 */
import { memo } from 'react';
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { Illustration, type IllustrationProps } from './Illustration';
import { ink, orange, sky, sun, teal, white } from './palette';

/** A smiling envelope on its way. */
export const EmailSent = memo(function EmailSent(props: IllustrationProps) {
  // A negative angle turns against the clock, so the right side rises. Both folds repeat the
  // body's corner radius of 14; if the body's corners change, theirs must follow, or the colours
  // will stick out.
  return (
    <Illustration canvas={[322, 327]} {...props}>
      <Circle cx={166} cy={164} r={136} fill={sky.pale} />
      <G transform="rotate(-10 170 168)">
        <Path
          d="M84 108H256A14 14 0 0 1 270 122V224A14 14 0 0 1 256 238H84A14 14 0 0 1 70 224V122A14 14 0 0 1 84 108Z"
          fill={white}
        />
        <Path
          d="M74 233L140 172H200L266 233A14 14 0 0 1 256 238H84A14 14 0 0 1 74 233Z"
          fill={teal.pale}
        />
        <Path
          d="M73 113A14 14 0 0 1 84 108H256A14 14 0 0 1 267 113L184 184A22 22 0 0 1 156 184Z"
          fill={orange.base}
        />
        <Ellipse cx={152} cy={142} rx={4} ry={4.8} fill={ink} />
        <Ellipse cx={188} cy={142} rx={4} ry={4.8} fill={ink} />
        <Path
          d="M160 154Q170 164 180 154"
          fill="none"
          stroke={ink}
          strokeWidth={4}
          strokeLinecap="round"
        />
      </G>
      <Path
        d="M24 208H50M12 232H58M30 256H66"
        stroke={sky.base}
        strokeWidth={6}
        strokeLinecap="round"
      />
      <Path
        d="M262 70v16M254 78h16M84 62v12M78 68h12"
        stroke={sun}
        strokeWidth={4}
        strokeLinecap="round"
      />
    </Illustration>
  );
});
