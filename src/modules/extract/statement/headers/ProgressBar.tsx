import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';

type End = { readonly label: string; readonly value: string; readonly spoken: string };

interface ProgressBarProps {
  /** In percent. More than 100 fills the bar; if it is no number, the bar is empty. */
  progressLimit: number;
  /** The texts above and below the left and the right end. */
  left: End;
  right: End;
}

/** A bar that shows which part of a limit is spent. */
export const ProgressBar = ({ progressLimit, left, right }: ProgressBarProps) => {
  const percent = Math.min(Math.max(progressLimit || 0, 0), 100);
  return (
    <View style={styles.bar}>
      <View style={styles.ends} aria-hidden>
        <TheText color="white">{left.label}</TheText>
        <TheText color="white">{right.label}</TheText>
      </View>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${percent}%` }]} />
      </View>
      <View style={styles.ends}>
        {[left, right].map(({ label, value, spoken }) => (
          <TheText
            key={label}
            variant="customNumber"
            weight="medium"
            color="white"
            accessibilityLabel={spoken}
          >
            {value}
          </TheText>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { gap: 4 },
  ends: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16 },
  track: {
    height: 24,
    overflow: 'hidden',
    borderRadius: 2,
    backgroundColor: 'rgba(255, 255, 255, 0.25)',
  },
  fill: { height: '100%', borderRadius: 2, backgroundColor: '#FFF' },
});
