/*
 * Draws a label and its amount in the same frame as the steps of the example, so that they read as
 * one column.
 */
import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { type FrameColor, frame } from './frame';

type Variant = 'h4' | 'h5' | 'h6' | 'body1';

interface LineMessageProps {
  leftLabel: string;
  leftLabelVariant?: Variant;
  /**
   * Without it the right side stays empty, but the text is still drawn.
   */
  rightLabel?: string;
  rightLabelVariant?: Variant;
  borderColor?: FrameColor;
  textColor?: 'grey' | 'textSecondary' | 'textPrimary';
}

/** A framed line with a label at each end. */
export const LineMessage = ({
  leftLabel,
  leftLabelVariant = 'h4',
  rightLabel = '',
  rightLabelVariant = 'h4',
  borderColor = 'primary',
  textColor = 'textSecondary',
}: LineMessageProps) => (
  <View style={[frame(borderColor), styles.row]}>
    <View style={styles.left}>
      <TheText variant={leftLabelVariant} color={textColor} fullWidth={false}>
        {leftLabel}
      </TheText>
    </View>
    <TheText
      variant={rightLabelVariant}
      color={textColor}
      fullWidth={false}
      align="right"
      style={styles.right}
    >
      {rightLabel}
    </TheText>
  </View>
);

/**
 * Only the left side may shrink. A long label wraps on a narrow screen, while an amount such as R$
 * 100,00 keeps its full width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  left: { flexShrink: 1 },
  right: { width: 'auto', flexShrink: 0 },
});
