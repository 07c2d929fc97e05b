import { type ReactNode, useId } from 'react';
import { Circle, ClipPath, Defs, G, Path } from 'react-native-svg';

interface StageProps {
  color: string;
  children: ReactNode;
}

/** The disc of a 360 × 310 canvas. It cuts what stands on it below its middle, not above. */
export const Stage = ({ color, children }: StageProps) => {
  // Browsers take the first of a name, which may belong to a screen that is hidden.
  const id = `stage-${useId().replace(/\W/g, '')}`;
  return (
    <>
      <Defs>
        <ClipPath id={id}>
          <Path d="M0 -60H360V172H310A130 130 0 0 1 50 172H0Z" />
        </ClipPath>
      </Defs>
      <Circle cx={180} cy={172} r={130} fill={color} />
      <G clipPath={`url(#${id})`}>{children}</G>
    </>
  );
};

/** Short strokes beside a scene that give it some life. */
export const Sparks = ({ d, color }: { d: string; color: string }) => (
  <Path d={d} fill="none" stroke={color} strokeWidth={4} strokeLinecap="round" />
);
