import { SafeArea, Screen } from '@/components/Screen';
import { GeneralError } from './GeneralError';

interface ErrorScreenProps {
  /** What has happened. */
  message: string;
  onRetry: () => void;
}

/** The error in the place of a whole screen. */
export const ErrorScreen = ({ message, onRetry }: ErrorScreenProps) => (
  <Screen fullScreen>
    <SafeArea>
      <GeneralError message={message} onRetry={() => onRetry()} />
    </SafeArea>
  </Screen>
);
