import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { type RefundStatus, refundStatus } from '../refundStatus';

interface RefundPillProps {
  /** An unknown status is shown like "deny". */
  status?: RefundStatus;
  testID?: string;
}

/** The status of a request. */
export const RefundPill = ({ status = 'deny', testID }: RefundPillProps) => {
  const { label, color, width } = refundStatus[status];
  return (
    <View testID={testID} style={[styles.pill, { backgroundColor: color, minWidth: width }]}>
      <TheText variant="body3" weight="medium" color="black">
        {label}
      </TheText>
    </View>
  );
};

const styles = StyleSheet.create({
  pill: {
    minHeight: 25,
    borderRadius: 12.5,
    // The widest label fits its 160 points.
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
