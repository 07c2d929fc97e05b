import { TheButton } from '@/components/TheButton';

interface ContinueButtonProps {
  disabled?: boolean;
  loading?: boolean;
  onPress: () => void;
}

/** Leads from one step of the request to the next. */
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
