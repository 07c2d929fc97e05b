import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';

/** The track ends a little before the edge; a price that is covered whole fills it. */
const TRACK = 97;

interface SplitBarProps {
  /** Percent of the price that the user does not pay. */
  covered: number;
  color: string;
}

/** The covered part of a price, which the texts around it tell in numbers. */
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
