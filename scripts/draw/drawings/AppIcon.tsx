import { G, Rect } from 'react-native-svg';
import { Illustration } from '../../../src/components/illustrations/Illustration';
import { lime, teal } from '../../../src/components/illustrations/palette';
import { Mark } from '../../../src/components/illustrations/Things';

interface AppIconProps {
  /** The background colour. Undefined if the phone adds its own background. */
  ground?: string;
  color?: string;
  /** How much of the picture's width the sign takes, from 0 to 1. */
  share?: number;
}

export const AppIcon = ({ ground, color = lime, share = 0.5 }: AppIconProps) => {
  const scale = (1024 * share) / 30;
  return (
    <Illustration canvas={[1024, 1024]}>
      {ground && <Rect width={1024} height={1024} fill={ground} />}
      <G transform={`translate(512 512) scale(${scale}) translate(-16 -16)`}>
        <Mark color={color} />
      </G>
    </Illustration>
  );
};

export const ground = teal.base;
