import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  StyleSheet,
} from 'react-native';
import { useInsets } from '@/components/Screen';
import { TheText } from '@/components/TheText';
import { useNavigation } from '@/services/navigation';
import { useAnotherTry } from '@/services/status';
import type { RefundSummary } from '../models/requests';
import { RefundListItem } from './RefundListItem';

interface RefundListProps {
  refunds: readonly RefundSummary[];
  /** Called after scrolling, with true if the list is at its top. */
  onScrolled: (isAtTop: boolean) => void;
}

export const RefundList = ({ refunds, onScrolled }: RefundListProps) => {
  const { navigate } = useNavigation();
  const { bottom } = useInsets();
  // Opens the details without the message that others could not be loaded.
  const open = useAnotherTry((processNumber: string) =>
    navigate('refund/refund-details', { processNumber }),
  );
  const tell = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    onScrolled(isAtTop(nativeEvent));

  return (
    <FlatList
      data={refunds}
      keyExtractor={({ processNumber }) => processNumber}
      showsVerticalScrollIndicator={false}
      // Browsers don't report the end of a drag.
      onScroll={Platform.OS === 'web' ? tell : undefined}
      onScrollEndDrag={tell}
      ListHeaderComponent={
        <TheText variant="h3" color="textSecondary" accessibilityRole="header">
          Reembolso
        </TheText>
      }
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 90 }]}
      renderItem={({ item }) => (
        <RefundListItem refund={item} onPress={() => open(item.processNumber)} />
      )}
    />
  );
};

/** Whether the list is at its top. iPhones also report where the list will stop. */
const isAtTop = ({ contentOffset, targetContentOffset }: NativeScrollEvent) =>
  Platform.OS === 'ios' ? targetContentOffset?.y === 0 : contentOffset.y <= 30;

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 24, paddingTop: 8 },
});
