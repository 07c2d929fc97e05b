/*
 * A row with a message and an illustration, which `UserExtract` puts in place of the purchases and
 * the total.
 */
import { StyleSheet, View } from 'react-native';
import { EmptyOrderUser } from '@/components/illustrations';
import { TheText } from '@/components/TheText';

/** Says that a family member has no purchases. */
export const UserEmptyState = () => (
  <View style={styles.row}>
    <View style={styles.message}>
      <TheText color="textSecondary">{'Ainda não fez nenhuma \ncompra neste mês!'}</TheText>
    </View>
    <EmptyOrderUser width={99} height={100} />
  </View>
);

/**
 * The message takes the width that the picture leaves: 300 - 99 - 16 = 185.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  message: { flex: 1 },
});
