import { memo } from 'react';
import { G, Path } from 'react-native-svg';
import { ThumbUp } from './Hand';
import { Illustration, type IllustrationProps } from './Illustration';
import { Arm, Crease, Face, Torso } from './Person';
import { ink, purple, skins, sky, white } from './palette';
import { Sparks, Stage } from './Stage';

/** A man in purple gives a thumb up. */
export const GuyWithThumb = memo(function GuyWithThumb(props: IllustrationProps) {
  const skin = skins.tan;
  return (
    <Illustration canvas={[360, 310]} {...props}>
      <Stage color={purple.pale}>
        <G transform="translate(172 186)">
          <Face skin={skin} hair={ink} mouth="laugh" tilt={-3}>
            <Path
              d="M-33 -62C-41 -104 -8 -113 8 -107C30 -109 41 -88 33 -62L27 -62C28 -72 27 -78 22 -83C6 -76 -10 -78 -21 -85C-26 -80 -28 -72 -27 -62Z"
              fill={ink}
            />
          </Face>
          <Torso color={purple.base} trim={white} neckline="shirt" skin={skin} />
          <Crease d="M-57 58C-62 84 -63 110 -63 134" color={purple.shade} />
          <Arm d="M60 34C80 64 96 98 84 104C70 108 68 76 71 50" color={purple.base} />
          <Crease d="M54 62C53 84 58 112 74 120" color={purple.shade} />
          <Path d="M57 44L59 26H86L85 46Z" fill={white} />
          <ThumbUp skin={skin} x={73} y={28} turn={4} />
        </G>
      </Stage>
      <Sparks color={sky.base} d="M52 92v16M44 100h16M318 118v12M312 124h12" />
    </Illustration>
  );
});
