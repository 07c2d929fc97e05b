/*
 * Draws a horizontal bar filled up to a given fraction and reports the same rounded percentage to
 * screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';

const { palette, border } = theme.v2;

interface ProgressBarProps {
  /** From 0 to 1. Smaller and larger values are shown as 0 and 1. */
  value: number;
  color?: string;
  accessibilityLabel?: string;
}

export const ProgressBar = ({
  value,
  color = palette.primaryVorna.key,
  accessibilityLabel,
}: ProgressBarProps) => {
  // `value || 0` turns NaN into 0, so step 0 of 0 draws an empty bar. A value of 0.256 gives 26,
  // and 1.7 is cut to 1 and gives 100.
  const part = Math.round(Math.min(1, Math.max(0, value || 0)) * 100);
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={part}
      style={styles.track}
    >
      <View style={[styles.bar, { width: `${part}%`, backgroundColor: color }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  track: {
    height: 8,
    borderRadius: border.radius.max,
    backgroundColor: palette.neutral[100],
    overflow: 'hidden',
  },
  bar: { height: '100%', borderRadius: border.radius.max },
});
