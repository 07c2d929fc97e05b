/*
 * Lists the balances in a bottom sheet and hands the pressed one to the parent. Placeholder rows
 * or a failure message come below the balances already known, so these can be chosen while the
 * wallet loads or after it has failed. Retrying calls `loadWallet` from the same `benefits`.
 */
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { FailedBlock } from '@/components/Notice';
import { RowSkeleton } from '@/components/Skeleton';
import type { BalanceItem } from '@/records/wallet';
import { theme } from '@/theme';
import type { Benefits } from '../hooks/useBenefits';
import { BenefitItem } from './BenefitItem';

const { border, palette, space } = theme.v2;

type Props = {
  showModal?: boolean;
  /**
   * A balance without a `balanceId` uses its title as the list key, so such titles must differ
   * from one another.
   */
  benefits: Benefits;
  onClose: () => void;
  /**
   * The sheet doesn't close itself after a choice, so this handler has to do it.
   */
  handleSelectBenefit: (benefit: BalanceItem) => void;
};

/** Lets the user choose a benefit. Says so if the benefits of the wallet could not be loaded. */
export const SelectBenefitModal = ({
  showModal = false,
  benefits: { balances, isWalletLoading, hasWalletFailed, loadWallet },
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
      {isWalletLoading && <RowSkeleton rows={2} />}
      {hasWalletFailed && (
        <FailedBlock onRetry={loadWallet}>
          Não foi possível carregar os saldos do seu cartão.
        </FailedBlock>
      )}
    </ScrollView>
  </BottomSheet>
);

/**
 * The divider goes on every row but the last: of three balances, those at positions 0 and 1 get
 * it.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: space.lg },
  row: { minHeight: 72, justifyContent: 'center', paddingVertical: space.md },
  divider: { borderBottomWidth: border.width.hairline, borderBottomColor: palette.neutral[100] },
  pressed: { opacity: 0.72 },
});
