/*
 * Shows an illustration and a sentence for a month without purchases. The height is 75% of the
 * parent, so the parent needs a definite height for the content to be centred in it.
 */
import { StyleSheet, View } from 'react-native';
import { EmptyOrder } from '@/components/illustrations';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

/** Nobody has bought anything. */
export const EmptyState = () => (
  <View style={styles.page}>
    <EmptyOrder />
    <TheText color="textSecondary" align="center">
      Nenhuma compra neste mês!
    </TheText>
  </View>
);

const styles = StyleSheet.create({
  page: {
    height: '75%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: theme.palette.background.paper,
  },
});
