import { StyleSheet, View, type ViewProps } from 'react-native';

/** Puts its columns side by side. Columns beyond twelve twelfths go to the next line. */
export const Row = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[styles.row, style]} />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', width: '100%' },
});
