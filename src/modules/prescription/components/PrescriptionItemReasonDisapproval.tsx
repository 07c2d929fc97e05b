/*
 * Draws a tinted box with a heading and one bulleted line per reason. The text of a reason is also
 * its React key, so the reasons of one prescription must differ from each other. An empty list
 * would still draw the heading.
 */
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

/** Why the check has refused a prescription. */
export const PrescriptionItemReasonDisapproval = ({ reasons }: { reasons: readonly string[] }) => (
  <View style={styles.box}>
    <VornaText kind="label" style={styles.heading}>
      Motivo da reprova:
    </VornaText>
    {reasons.map((reason) => (
      <VornaText key={reason} kind="secondary" style={styles.text}>
        {`• ${reason}`}
      </VornaText>
    ))}
  </View>
);

const { palette, border, space } = theme.v2;

const styles = StyleSheet.create({
  box: {
    gap: space.xxs,
    padding: space.sm,
    borderRadius: border.radius.sm,
    backgroundColor: palette.supportDanger[0],
  },
  heading: { color: palette.supportDanger[700] },
  text: { color: palette.supportDanger[700] },
});
