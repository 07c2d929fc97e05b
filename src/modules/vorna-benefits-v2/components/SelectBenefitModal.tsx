import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import type { BalanceItem } from '@/records/wallet';
import { theme } from '@/theme';
import { BenefitItem } from './BenefitItem';

const { border, palette, space } = theme.v2;

type Props = {
  showModal?: boolean;
  balances: readonly BalanceItem[];
  onClose: () => void;
  handleSelectBenefit: (benefit: BalanceItem) => void;
};

/** All benefits, to choose the one to look at. */
export const SelectBenefitModal = ({
  showModal = false,
  balances,
  onClose,
  handleSelectBenefit,
}: Props) => (
  <BottomSheet show={showModal} onClose={onClose} customBorderTopRadius={32}>
    <ScrollView contentContainerStyle={styles.list}>
      {balances.map((benefit, position) => (
        <Pressable
          key={benefit.balanceId ?? benefit.title}
          accessibilityRole="button"
          onPress={() => handleSelectBenefit(benefit)}
          style={({ pressed }) => [
            styles.row,
            position < balances.length - 1 && styles.divider,
            pressed && styles.pressed,
          ]}
        >
          <BenefitItem benefit={benefit} />
        </Pressable>
      ))}
    </ScrollView>
  </BottomSheet>
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: space.lg },
  row: { minHeight: 72, justifyContent: 'center', paddingVertical: space.md },
  divider: { borderBottomWidth: border.width.hairline, borderBottomColor: palette.neutral[100] },
  pressed: { opacity: 0.72 },
});
