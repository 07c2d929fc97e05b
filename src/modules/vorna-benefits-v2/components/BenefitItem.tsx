/*
 * Sets a benefit's icon beside its name, so that the switch button and the selection list show a
 * benefit in the same way.
 */
import { StyleSheet, View } from 'react-native';
import { BenefitIcon } from '@/components/BenefitIcon';
import { VornaText } from '@/components/VornaText';
import type { BalanceItem } from '@/records/wallet';
import { benefitName } from '@/services/benefits';
import { theme } from '@/theme';

/** The icon and name of a benefit. */
export const BenefitItem = ({ benefit }: { benefit: BalanceItem }) => (
  <View style={styles.row}>
    <BenefitIcon model={benefit.model} size="medium" />
    <VornaText style={styles.name}>{benefitName(benefit)}</VornaText>
  </View>
);

/**
 * Row and name may both shrink, so a long name gives way to its neighbours.
 */
const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: theme.v2.space.md },
  name: { flexShrink: 1, color: theme.v2.palette.neutral[950] },
});
