/*
 * Draws the banner in layers: panel, lattice, headline, then the scene. The caller's properties
 * come last and can replace the default size.
 */
import { useId } from 'react';
import { ClipPath, Defs, G, Path, Rect, Svg, type SvgProps } from 'react-native-svg';
import { Lattice } from './Lattice';
import { headline } from './lettering';
import { Scene } from './Scene';

/** The banner "Ative seu benefício da indústria", with a woman who uses the app. */
export const BenefitsBanner = (drawing: SvgProps) => {
  // The id is used inside `url(#…)`, so characters other than letters, digits and underscores are
  // removed: `:r1:` gives `banner-r1`. The second clip adds `-scene` to it.
  const id = `banner-${useId().replace(/\W/g, '')}`;
  return (
    <Svg
      width={375}
      height={160}
      viewBox="0 0 375 160"
      fill="none"
      pointerEvents="none"
      {...drawing}
    >
      <Defs>
        <ClipPath id={id}>
          <Path d={panel} />
        </ClipPath>
        <ClipPath id={`${id}-scene`}>
          <Rect x={177} y={2} width={185} height={186} />
        </ClipPath>
      </Defs>
      <Path d={panel} fill="#548684" />
      <G clipPath={`url(#${id})`}>
        <Lattice x={345} y={126} scale={0.8} color="#E6EDED" opacity={0.1} />
        <Path transform="scale(0.1)" d={headline} fill="#FFFFFF" />
        <G clipPath={`url(#${id}-scene)`}>
          <G transform="translate(173.860 -74.280) scale(0.54)">
            <Scene />
          </G>
        </G>
      </G>
    </Svg>
  );
};

/**
 * Square corners at the top and a radius of 16 at the bottom. It is both the fill and the clip,
 * which also cuts the scene's area at 160, though that reaches down to 188.
 */
const panel = 'M0 0H375V144A16 16 0 0 1 359 160H16A16 16 0 0 1 0 144Z';
