import { SafeArea, Screen } from '@/components/Screen';
import { GeneralError } from './GeneralError';

interface ErrorScreenProps {
  /** What has happened. */
  message: string;
  onRetry: () => void;
}

/** An error message that fills the screen. */
export const ErrorScreen = ({ message, onRetry }: ErrorScreenProps) => (
  <Screen fullScreen>
    <SafeArea>
      <GeneralError message={message} onRetry={() => onRetry()} />
    </SafeArea>
  </Screen>
);
