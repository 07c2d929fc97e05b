/*
 * Looks up the icon and colour of a benefit by its kind and draws them in a square tile; a kind
 * without an icon leaves the tile empty.
 */
import { memo } from 'react';
import { Box } from '@/components/Box';
import { theme } from '@/theme';
import { benefitLook } from './looks';

const { radius } = theme.v2.border;

interface BenefitIconProps {
  /** The kind of benefit, such as "MEAL". */
  model?: string;
  /**
   * Accepts other strings too, while editors still suggest the two names.
   */
  size?: 'medium' | 'small' | (string & {});
}

/** The coloured tile with the icon of a wallet benefit. */
export const BenefitIcon = memo(function BenefitIcon({
  model = 'PHARMACY',
  size = 'medium',
}: BenefitIconProps) {
  const { Icon, background } = benefitLook(model);
  const { edge, corner } = tile(size);
  // The icon is 24 in a tile of 40 and 16 in one of 32.
  return (
    <Box
      fullWidth={false}
      flexShrink={0}
      width={edge}
      height={edge}
      borderRadius={corner}
      p={1}
      bgcolor={background}
      alignItems="center"
      justifyContent="center"
    >
      {Icon && <Icon size={edge - 16} color={theme.v2.palette.neutral[950]} />}
    </Box>
  );
});

/**
 * An unlisted size has the edge of 'medium' but the corner radius.md.
 */
function tile(size: string) {
  if (size === 'small') return { edge: 32, corner: radius.xs };
  return { edge: 40, corner: size === 'medium' ? radius.sm : radius.md };
}
