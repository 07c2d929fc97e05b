/*
 * Lays out an icon beside a title and a description in one row. The icon's column keeps its width
 * of 40, even when there is no icon, while the text column may shrink so that long texts wrap.
 */
import { memo, type ReactNode } from 'react';
import { Box } from '@/components/Box';
import { type TextColor, TheText } from '@/components/TheText';

interface BalanceCardErrorProps {
  /**
   * An element created anew on each render makes memo draw the card again.
   */
  icon?: ReactNode;
  title?: string;
  description?: string;
  titleColor?: TextColor;
  descriptionColor?: TextColor;
  /** Vertical padding in units of 8 points. */
  size?: number;
  bgcolor?: string;
}

/** Shown in a card in place of data that failed to load. */
export const BalanceCardError = memo(function BalanceCardError({
  icon,
  title = '',
  description = '',
  titleColor = 'textPrimary',
  descriptionColor = 'textPrimary',
  size = 7,
  bgcolor = 'white',
}: BalanceCardErrorProps) {
  // The default size of 7 gives 7 × 8 = 56 points above and below the row.
  return (
    <Box direction="row" alignItems="center" borderRadius={5} bgcolor={bgcolor} py={size}>
      <Box fullWidth={false} width={40} alignItems="center" flexShrink={0}>
        {icon}
      </Box>
      <Box fullWidth={false} flexShrink={1}>
        <TheText variant="body2" color={titleColor} testID="BalanceCardError-title">
          {title}
        </TheText>
        <TheText variant="body2" color={descriptionColor} testID="BalanceCardError-description">
          {description}
        </TheText>
      </Box>
    </Box>
  );
});
