import { StyleSheet, View, type ViewProps } from 'react-native';

/** Lays out its columns side by side; what goes beyond the twelfth starts a new line. */
export const Row = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[styles.row, style]} />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', width: '100%' },
});
