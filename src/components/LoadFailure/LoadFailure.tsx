import type { ComponentType } from 'react';
import { Box } from '@/components/Box';
import { type IllustrationProps, NotFound } from '@/components/illustrations';
import { LiveMessage } from '@/components/LiveMessage';
import { useBarHeight } from '@/components/Screen';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { useAnotherTry } from '@/services/status';
import { theme } from '@/theme';

interface LoadFailureProps {
  illustration?: ComponentType<IllustrationProps>;
  /** What happened. */
  text: string;
  isLoading?: boolean;
  /** Set to true if something else keeps it clear of the system's bar, such as a `SafeAreaBottom` below it. */
  isAboveBar?: boolean;
  onRetry: () => void;
}

/**
 * Shown in place of a list of the old interface that could not be loaded. Screen readers say it. On low
 * screens the drawing gets smaller, so that the button stays visible.
 */
export const LoadFailure = ({
  illustration: Drawing = NotFound,
  text,
  isLoading,
  isAboveBar = false,
  onRetry,
}: LoadFailureProps) => {
  const tryAgain = useAnotherTry(onRetry);
  const barHeight = useBarHeight();
  // The system's bar only needs room below the message. Equal room above keeps the message in the middle.
  const room = isAboveBar ? 3 : Math.max(3, barHeight / theme.space.default);
  return (
    <Box display="flex" alignItems="center" justifyContent="center" px={3} py={room}>
      <Drawing shrinks />
      <Box pt={4} pb={3} flexShrink={0}>
        <LiveMessage spoken={text} style={{ width: '100%' }}>
          <TheText variant="h4" align="center">
            {text}
          </TheText>
        </LiveMessage>
      </Box>
      <TheButton color="primary" fullWidth loading={isLoading} onPress={tryAgain}>
        Tentar novamente
      </TheButton>
    </Box>
  );
};
