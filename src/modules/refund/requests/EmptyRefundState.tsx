/*
 * Fills the place of the list when there are no requests: flexGrow centres the picture and the
 * text on the screen, and they can still be scrolled if they need more room.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Boomerang } from '@/components/illustrations';
import { TheText } from '@/components/TheText';

export const EmptyRefundState = () => (
  <ScrollView contentContainerStyle={styles.content}>
    <Boomerang />
    <TheText variant="h4" align="center" color="textSecondary">
      {'Você não tem nenhum\nreembolso aberto'}
    </TheText>
  </ScrollView>
);

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    paddingHorizontal: 24,
    paddingBottom: 90,
  },
});
