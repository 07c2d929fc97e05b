import { View } from 'react-native';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { useAnotherTry } from '@/services/status';

interface PartFailureProps {
  /** Says what could not be loaded. */
  text: string;
  onRetry: () => void;
}

/** Shown in place of a part of a page that could not be loaded. */
export const PartFailure = ({ text, onRetry }: PartFailureProps) => (
  <View>
    <TheText variant="body2" color="darkgrey">
      {text}
    </TheText>
    <TheButton
      testID="PartFailure-retryButton"
      variant="text"
      color="primary"
      fullWidth
      onPress={useAnotherTry(onRetry)}
    >
      Tentar novamente
    </TheButton>
  </View>
);
