import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { REFUSED } from '../colors';

/** Lists the reasons why a prescription was refused. The service may name one of them twice. */
export const PrescriptionItemReasonDisapproval = ({ reasons }: { reasons: readonly string[] }) => (
  <View style={styles.box}>
    {['Motivo da reprova:', ...[...new Set(reasons)].map((reason) => `• ${reason}`)].map((line) => (
      <VornaText key={line} kind="label" style={styles.text}>
        {line}
      </VornaText>
    ))}
  </View>
);

const { border, space } = theme.v2;

const styles = StyleSheet.create({
  box: {
    gap: space.xxs,
    padding: space.sm,
    borderRadius: border.radius.sm,
    backgroundColor: REFUSED.ground,
  },
  text: { color: REFUSED.text },
});
