/*
 * Draws a waist-up figure, then lays a badge and sparks over the scene. Paint order does the
 * layering: the torso covers the lower ends of the long hair, and the sleeve goes over the wrist
 * to hide the cut edge of the hand. Caller props are spread after the canvas, so they can set
 * size, title and shrinking.
 */
import { memo } from 'react';
import { G, Path } from 'react-native-svg';
import { Fist } from './Hand';
import { Illustration, type IllustrationProps } from './Illustration';
import { Face, RaisedForearm, Torso } from './Person';
import { green, skins, sun, teal } from './palette';
import { Sparks, Stage } from './Stage';
import { CheckBadge } from './Things';

/**
 * `base` also colours the eyebrows; `shade` goes behind the neck, and `light` is a strand painted
 * over the front hair.
 */
const hair = { base: '#6B3823', shade: '#4D2414', light: '#8A4F34' };

/** A smiling woman beside a check mark. */
export const GirlChecked = memo(function GirlChecked(props: IllustrationProps) {
  // Face, neckline and fist share this tone, so neck and collar opening join without a seam.
  const skin = skins.fair;
  return (
    <Illustration canvas={[360, 310]} {...props}>
      <Stage color={green.pale}>
        <G transform="translate(188 178) scale(1.2)">
          <Face
            skin={skin}
            hair={hair.base}
            mouth="laugh"
            tilt={4}
            ears={false}
            lashes
            behind={
              <Path
                d="M4 -112C36 -113 47 -90 45 -62C44 -40 50 -14 44 24H-44C-50 -14 -44 -40 -44 -62C-46 -90 -30 -111 4 -112Z"
                fill={hair.shade}
              />
            }
          >
            <Path
              d="M-8 -112C24 -116 46 -94 45 -62C44 -40 52 -16 45 14C34 8 30 -2 32 -16C34 -28 26 -36 26 -50C26 -64 20 -72 8 -78C0 -82 -6 -87 -9 -93C-13 -84 -26 -76 -26 -52C-26 -36 -34 -28 -32 -16C-30 -2 -34 8 -45 14C-52 -16 -44 -40 -45 -62C-46 -94 -32 -112 -8 -112Z"
              fill={hair.base}
            />
            <Path
              d="M-9 -97C4 -84 32 -84 36 -54C38 -36 44 -20 40 6C48 -16 42 -40 42 -60C39 -88 10 -86 -9 -97Z"
              fill={hair.light}
            />
          </Face>
          <Torso cloth={teal} trim={teal.light} skin={skin} />
          <Fist skin={skin} x={-73} y={24} turn={-4} />
          <G transform="translate(-73 30)">
            <RaisedForearm cloth={teal} />
          </G>
        </G>
      </Stage>
      <G transform="translate(280 78)">
        <CheckBadge />
      </G>
      <Sparks color={sun} d="M78 128l-8 -10M100 118v-14M122 128l8 -10" />
    </Illustration>
  );
});
