import { TheButton } from '@/components/TheButton';

interface ContinueButtonProps {
  disabled?: boolean;
  loading?: boolean;
  onPress: () => void;
}

/** The button that opens the next step of the request. */
export const ContinueButton = (props: ContinueButtonProps) => (
  <TheButton
    testID="ContinueButton-onPress"
    fullWidth
    size="large"
    color="primary"
    accessibilityLabel="Continuar"
    {...props}
  >
    CONTINUAR
  </TheButton>
);
