import { ScrollView, StyleSheet } from 'react-native';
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
      <ScrollView contentContainerStyle={styles.page}>
        <GeneralError message={message} onRetry={() => onRetry()} />
      </ScrollView>
    </SafeArea>
  </Screen>
);

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
