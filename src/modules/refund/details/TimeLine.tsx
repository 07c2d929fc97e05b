/*
 * Draws the stages as columns of equal width, with dots above and texts below. A gray line joins
 * the dots, and a green one covers it up to the current stage. The horizontal measures follow from
 * the number of labels and the current position, so the parent may pass more or fewer stages.
 */
import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

interface TimeLineProps {
  /** The stages. Those that are reached have their day as the description. */
  labels: readonly { readonly label: string; readonly description?: string | null }[];
  /**
   * Counts from 0 and has to stay below the number of labels, or the green line runs past the last
   * dot.
   */
  currentPosition: number;
}

/** The stages of a request side by side. The line is green up to the current stage. */
export const TimeLine = ({ labels, currentPosition }: TimeLineProps) => {
  // The labels must not be empty, as their number is the divisor. Three labels give columns of
  // 33.3% and a middle of 16.7%, the center of the first dot. At position 1 the green line is
  // 33.3% wide and ends at 50%, the center of the second dot.
  const column = 100 / labels.length;
  const middle = `${column / 2}%` as const;
  // The lines come before the dots so that the dots are painted over them.
  return (
    <View>
      <View style={[styles.line, { left: middle, right: middle }]} />
      <View
        style={[styles.line, styles.done, { left: middle, width: `${currentPosition * column}%` }]}
      />
      <View style={styles.dots}>
        {labels.map(({ label }, position) => (
          <View key={label} style={styles.column}>
            <View
              style={[
                styles.dot,
                position <= currentPosition && styles.done,
                position === currentPosition && styles.current,
              ]}
            />
          </View>
        ))}
      </View>
      <View style={styles.texts}>
        {labels.map(({ label, description }, position) => {
          const weight = position === currentPosition ? 'bold' : 'regular';
          return (
            <View key={label} style={styles.column}>
              <TheText variant="body3" align="center" weight={weight} color="textSecondary">
                {label}
              </TheText>
              {description && (
                <TheText variant="body2" align="center" weight={weight} color="textSecondary">
                  {description}
                </TheText>
              )}
            </View>
          );
        })}
      </View>
    </View>
  );
};

/**
 * The row of dots is as high as the large dot, and the line's top of (24 - 2) / 2 = 11 puts it at
 * half that height. Small and large dots are centered there, too.
 */
const LARGE = 24;
const SMALL = 16;
const LINE = 2;

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    top: (LARGE - LINE) / 2,
    height: LINE,
    backgroundColor: theme.palette.grey.light,
  },
  done: { backgroundColor: theme.palette.custom.lightGreen },
  dots: { flexDirection: 'row', alignItems: 'center', height: LARGE },
  column: { flex: 1, alignItems: 'center' },
  dot: {
    width: SMALL,
    height: SMALL,
    borderRadius: SMALL / 2,
    backgroundColor: theme.palette.grey.light,
  },
  current: { width: LARGE, height: LARGE, borderRadius: LARGE / 2 },
  texts: { flexDirection: 'row', paddingVertical: 4 },
});
