import { StyleSheet, View } from 'react-native';

interface HiddenDigitsProps {
  /** How many groups of four digits are hidden. */
  groups: number;
  color: string;
}

/** Dots in place of the digits of a card's number. */
export const HiddenDigits = ({ groups, color }: HiddenDigitsProps) => (
  <View style={styles.groups}>
    {Array.from({ length: groups }, (_, group) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: each group stands for a position
      <View key={group} style={styles.group}>
        {['1', '2', '3', '4'].map((digit) => (
          <View key={digit} style={[styles.dot, { backgroundColor: color }]} />
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  groups: { flexDirection: 'row', gap: 12 },
  group: { flexDirection: 'row', gap: 4 },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
