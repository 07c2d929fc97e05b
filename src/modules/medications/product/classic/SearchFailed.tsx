/*
 * Fills the place of the products with an illustration, the failure text and a button that calls
 * `onRetry`. The drawn text and the one given to `LiveMessage` are the same constant, so what is
 * seen and what is spoken can't drift apart.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { NotFound } from '@/components/illustrations';
import { LiveMessage } from '@/components/LiveMessage';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { SEARCH_FAILED } from '../../failure';

/** Stands in the place of products that could not be loaded, in the old interface. */
export const SearchFailed = ({ onRetry }: { onRetry: () => void }) => (
  <ScrollView contentContainerStyle={styles.content}>
    <NotFound width={175} height={150} />
    <LiveMessage spoken={SEARCH_FAILED}>
      <TheText variant="h4" align="center">
        {SEARCH_FAILED}
      </TheText>
    </LiveMessage>
    <TheButton color="primary" fullWidth onPress={onRetry}>
      Tentar novamente
    </TheButton>
  </ScrollView>
);

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 24, padding: 16 } });
