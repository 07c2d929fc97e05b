/*
 * Chooses what the benefits screen shows from one benefits object, which it also hands down to the
 * chosen page. A selected benefit comes first, so reloading the wallet or failing to do so does
 * not replace a page that is already open. Only without a selection do the skeleton, the error and
 * the empty text come into play, in that order.
 */
import Wallet from 'lucide-react-native/icons/wallet';
import { useCallback } from 'react';
import { IconTile } from '@/components/icons';
import { EmptyBlock, FailedBlock } from '@/components/Notice';
import { useFocusEffect } from '@/services/navigation';
import { theme } from '@/theme';
import { BenefitPage } from '../components/BenefitPage';
import { BenefitSkeleton } from '../components/BenefitSkeleton';
import { useBenefits } from '../hooks/useBenefits';
import { PharmacyBenefit } from '../pharmacy/PharmacyBenefit';
import { WalletBenefit } from '../wallet/WalletBenefit';

/** Shows the selected benefit: its balance, its shortcuts and its statement. */
export const VornaBenefitsV2Main = () => {
  const benefits = useBenefits();
  const { selected, isWalletLoading, hasWalletFailed, loadWallet } = benefits;
  // Reloads the wallet whenever the screen gains focus. Without useCallback the effect would be a
  // new function on each render and would run again while the screen is focused.
  useFocusEffect(useCallback(() => loadWallet(), [loadWallet]));

  // Has to come before the next check, which would send a pharmacy selection to the wallet page as
  // well.
  if (selected?.model === 'PHARMACY') return <PharmacyBenefit benefits={benefits} />;
  if (selected) {
    // The key makes sure that late answers for the last balance are not shown for this one.
    return <WalletBenefit key={selected.balanceId} benefits={benefits} balance={selected} />;
  }
  if (isWalletLoading) return <BenefitSkeleton />;
  return (
    <BenefitPage benefits={benefits} onRefresh={loadWallet}>
      {hasWalletFailed ? (
        <FailedBlock onRetry={loadWallet}>Não foi possível carregar seus benefícios.</FailedBlock>
      ) : (
        <EmptyBlock
          picture={
            <IconTile size={64}>
              <Wallet size={28} color={theme.v2.palette.primaryVorna.key} />
            </IconTile>
          }
        >
          Você ainda não tem nenhum benefício.
        </EmptyBlock>
      )}
    </BenefitPage>
  );
};
