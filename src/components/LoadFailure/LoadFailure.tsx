import type { ComponentType } from 'react';
import { Box } from '@/components/Box';
import { type IllustrationProps, NotFound } from '@/components/illustrations';
import { LiveMessage } from '@/components/LiveMessage';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { useAnotherTry } from '@/services/status';

interface LoadFailureProps {
  illustration?: ComponentType<IllustrationProps>;
  /** What happened. */
  text: string;
  isLoading?: boolean;
  onRetry: () => void;
}

/** Shown in place of a list of the old interface that could not be loaded. Screen readers say it. */
export const LoadFailure = ({
  illustration: Drawing = NotFound,
  text,
  isLoading,
  onRetry,
}: LoadFailureProps) => {
  const tryAgain = useAnotherTry(onRetry);
  return (
    <Box display="flex" alignItems="center" justifyContent="center" p={3}>
      <Drawing />
      <Box pt={4} pb={3}>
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
