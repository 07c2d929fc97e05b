import { StyleSheet, View } from 'react-native';

interface HiddenDigitsProps {
  /** Of four digits each. */
  groups: number;
  color: string;
}

/** The part of a card's number that is not shown. */
export const HiddenDigits = ({ groups, color }: HiddenDigitsProps) => (
  <View style={styles.groups}>
    {Array.from({ length: groups }, (_, group) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a group is its position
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
