import { StyleSheet, View } from 'react-native';
import { EmptyOrder } from '@/components/illustrations';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

/** Says that a list is empty. Fills three quarters of the available height. */
export const EmptyState = ({ message = 'Nenhuma compra neste mês!' }: { message?: string }) => (
  <View style={styles.page}>
    <EmptyOrder />
    <TheText color="textSecondary" align="center">
      {message}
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
