import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';

/** A value that the user can compare with the paper. Not shown if it is unknown. */
export const Fact = ({ name, value }: { name: string; value?: string | null }) =>
  value ? (
    <View accessible style={styles.fact}>
      <TheText variant="body2" color="darkgrey">
        {name}
      </TheText>
      <TheText color="textSecondary">{value}</TheText>
    </View>
  ) : null;

const styles = StyleSheet.create({ fact: { flexGrow: 1, flexBasis: 130 } });
