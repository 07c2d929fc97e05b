/*
 * Stacks a sheet of paper, a magnifying glass and a frowning face, in greys and white. The sheet
 * has its own tilted group, while the glass and face are placed directly on the canvas.
 */
import { memo } from 'react';
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { Illustration, type IllustrationProps } from './Illustration';
import { grey, white } from './palette';
import { Sparks, Stage } from './Stage';

/** A magnifying glass finds nothing on a sheet of paper. */
export const NotFound = memo(function NotFound(props: IllustrationProps) {
  // The handle is painted before the lens, whose opaque disc hides the handle's inner end and the
  // text below. Eyes at x 200 and 228 and a mouth from 204 to 224 are all centred on the lens at
  // 214, so they must be moved with it.
  return (
    <Illustration canvas={[360, 310]} {...props}>
      <Stage color={grey.pale}>
        <G transform="rotate(-6 170 170)">
          <Path d="M102 70H206L242 106V262H102Z" fill={white} />
          <Path d="M206 70V98C206 103 209 106 214 106H242Z" fill={grey.light} />
          <G stroke={grey.light} strokeWidth={8} strokeLinecap="round">
            <Path d="M124 104h52M124 130h92M124 156h40M124 182h30M124 208h40M124 234h72" />
          </G>
        </G>
      </Stage>
      <Path d="M258 236L294 272" stroke={grey.shade} strokeWidth={20} strokeLinecap="round" />
      <Path d="M246 224L262 240" stroke={grey.base} strokeWidth={10} />
      <Circle cx={214} cy={192} r={50} fill="#F8F9FA" stroke={grey.base} strokeWidth={11} />
      <Path
        d="M184 178A34 34 0 0 1 200 162"
        fill="none"
        stroke={white}
        strokeWidth={6}
        strokeLinecap="round"
      />
      <Ellipse cx={200} cy={190} rx={3.8} ry={4.6} fill={grey.shade} />
      <Ellipse cx={228} cy={190} rx={3.8} ry={4.6} fill={grey.shade} />
      <Path
        d="M204 210Q214 203 224 210"
        fill="none"
        stroke={grey.shade}
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Sparks color={grey.base} d="M60 78v14M53 85h14M312 92v12M306 98h12" />
    </Illustration>
  );
});
