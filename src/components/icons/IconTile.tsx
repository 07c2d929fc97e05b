/*
 * Centres its children on a coloured square whose corners follow its size unless `radius` is
 * given: 128 × 0.39 = 49.92, rounded to 50. With an `accessibilityLabel`, screen readers meet the
 * tile as one image; without it, the tile is no element of its own for them.
 */
import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import { theme } from '@/theme';

interface IconTileProps {
  ref?: Ref<View>;
  size?: number;
  radius?: number;
  color?: string;
  accessibilityLabel?: string;
  children: ReactNode;
}

/** The rounded square behind the large icon of a message. */
export const IconTile = ({
  ref,
  size = 128,
  radius = Math.round(size * 0.39),
  color = theme.v2.palette.primaryVorna[50],
  accessibilityLabel,
  children,
}: IconTileProps) => (
  <View
    ref={ref}
    accessible={Boolean(accessibilityLabel)}
    accessibilityRole={accessibilityLabel ? 'image' : undefined}
    accessibilityLabel={accessibilityLabel}
    style={{
      width: size,
      height: size,
      borderRadius: radius,
      backgroundColor: color,
      alignItems: 'center',
      justifyContent: 'center',
    }}
  >
    {children}
  </View>
);
