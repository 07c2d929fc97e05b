import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';

/** The width of the track in percent. A fully covered price fills it to its end. */
const TRACK = 97;

interface SplitBarProps {
  /** The part of the price that the user does not pay, in percent. */
  covered: number;
  color: string;
}

/** A bar that shows the covered part of a price. Screen readers skip it, because texts tell the numbers. */
export const SplitBar = ({ covered, color }: SplitBarProps) => (
  <View aria-hidden style={styles.bar}>
    <View style={[styles.part, styles.track]} />
    <View
      style={[styles.part, { width: `${Math.min(covered, TRACK)}%`, backgroundColor: color }]}
    />
  </View>
);

const HEIGHT = 24;

const styles = StyleSheet.create({
  bar: { height: HEIGHT },
  part: { position: 'absolute', height: HEIGHT, borderRadius: HEIGHT / 2 },
  track: { width: `${TRACK}%`, backgroundColor: theme.palette.grey.light },
});
