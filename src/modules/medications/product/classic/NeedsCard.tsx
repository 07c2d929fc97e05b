import { StyleSheet, View } from 'react-native';
import { NotFound } from '@/components/illustrations';
import { TheText } from '@/components/TheText';
import { NEEDS_CARD } from '../../failure';

/** Shown in place of medicines to people who wait for their first card, in the old interface. */
export const NeedsCard = () => (
  <View style={styles.column}>
    <NotFound />
    <TheText variant="body1" color="textSecondary" align="center">
      {NEEDS_CARD}
    </TheText>
  </View>
);

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 24, padding: 32 } });
