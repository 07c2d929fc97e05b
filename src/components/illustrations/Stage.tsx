import { type ReactNode, useId } from 'react';
import { Circle, ClipPath, Defs, G, Path } from 'react-native-svg';

interface StageProps {
  color: string;
  children: ReactNode;
}

/** The disc behind a drawing of 360 × 310. Below its middle it cuts off what is outside, above not. */
export const Stage = ({ color, children }: StageProps) => {
  // Browsers use the first element with an id, which could be on a hidden screen, so each id is unique.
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

/** Short lines that make a scene livelier. */
export const Sparks = ({ d, color }: { d: string; color: string }) => (
  <Path d={d} fill="none" stroke={color} strokeWidth={4} strokeLinecap="round" />
);
