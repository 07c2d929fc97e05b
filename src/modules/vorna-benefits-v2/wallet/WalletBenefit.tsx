/*
 * Shows one balance of the wallet with its entries, and loads what belongs to it. `load` fetches
 * the entries plus either the incentive's month or the account holder's details. It runs on focus
 * and when another screen has raised the shared refresh flag, while `refresh` also reloads the
 * wallet itself. For the incentive, the accepted terms decide between the credit line and the
 * invitation.
 */
import { useCallback, useEffect } from 'react';
import { NotUpdated } from '@/components/Notice';
import { VornaText } from '@/components/VornaText';
import type { BalanceItem, ExtractModel } from '@/records/wallet';
import { useAccountHolderDetails } from '@/services/benefits';
import { useFocusEffect } from '@/services/navigation';
import { useStatement } from '@/services/statement';
import { useReturnToApp } from '@/services/timing';
import { useIncentiveBalance, useVornaBenefitsExtract } from '@/services/wallet';
import { theme } from '@/theme';
import { AvailableBalance } from '../components/AvailableBalance';
import { BenefitPage, useAcceptance } from '../components/BenefitPage';
import { CreditLine } from '../components/CreditLine';
import type { Benefits } from '../hooks/useBenefits';
import { quietTone } from '../screenStyleConfig';
import { IncentiveInvitation } from './IncentiveInvitation';
import { statementPeriod } from './statementFilters';
import { VornaExtract } from './VornaExtract';

type Props = { benefits: Benefits; balance: BalanceItem };

/** A balance of the wallet, and its entries of the last months. */
export const WalletBenefit = ({ benefits, balance }: Props) => {
  const { model, balanceId } = balance;
  const { isNeededToRefreshExtract, handleRefreshExtract } = useStatement();
  const entries = useVornaBenefitsExtract();
  const {
    dataIncentiveBalance: month,
    loadingIncentiveBalance: isMonthLoading,
    getIncentiveBalance,
  } = useIncentiveBalance();
  // Undefined data leaves the renewal line blank, while null data or a missing renewal date gives
  // 'a confirmar'.
  const holder = useAccountHolderDetails();
  const areTermsAccepted = useAcceptance();
  const { getExtract } = entries;
  const { getAccountHolderDetails } = holder;
  const { loadWallet, isWalletOutdated } = benefits;
  const isIncentive = model === 'INCENTIVE';

  // Memoized because useFocusEffect runs its callback again whenever the function changes. A new
  // function on each render would start the requests again and again.
  const load = useCallback(() => {
    // The period is worked out at each load, so a screen left open into a new month asks for the
    // new range.
    getExtract({ ...statementPeriod(), page: 1, balanceId });
    if (isIncentive) getIncentiveBalance();
    else getAccountHolderDetails();
  }, [getExtract, balanceId, isIncentive, getIncentiveBalance, getAccountHolderDetails]);
  useFocusEffect(load);

  useEffect(() => {
    if (!isNeededToRefreshExtract) return;
    // The flag goes down before loading, so that the next run of this effect stops at the check
    // above and one request to refresh gives one load.
    handleRefreshExtract(false);
    load();
  }, [isNeededToRefreshExtract, handleRefreshExtract, load]);

  // Loads the balance and its entries together.
  const refresh = () => {
    loadWallet();
    load();
  };
  useReturnToApp(refresh);

  // The notice needs entries from an earlier load, because without them VornaExtract shows the
  // failure itself. The credit line waits until the month is known or no longer loading. A month
  // with no `usedBalance` and a `balanceLimit` of 200 gives 0 of 200; with no month at all, the
  // figures of `balance` are used.
  return (
    <BenefitPage
      benefits={benefits}
      onRefresh={refresh}
      statement={
        <VornaExtract
          userVornaExtract={isIncentive && !areTermsAccepted ? [] : entries.dataExtract}
          hasFailed={entries.errorExtract}
          selectedBenefit={model}
          onRetry={refresh}
        />
      }
    >
      <AvailableBalance benefit={balance} />
      {(isWalletOutdated || (entries.dataExtract && entries.errorExtract)) && (
        <NotUpdated tone={quietTone(model)} onRetry={refresh} style={centred} />
      )}
      {isIncentive && areTermsAccepted && (month || !isMonthLoading) && (
        <CreditLine
          benefit={{
            title: 'Programa Incentivo à saúde',
            model,
            // Where the month can't be had, the balance itself and its limit are shown.
            balance: month ? (month.usedBalance ?? 0) : balance.balance,
            amount: month ? (month.balanceLimit ?? 0) : balance.amount,
          }}
          limit="Limite de ganho mensal"
          spokenAmounts={balance}
          textColor={theme.v2.palette.neutral[800]}
        />
      )}
      {isIncentive && !areTermsAccepted && <IncentiveInvitation />}
      {!withoutRenewal.includes(model) && (
        <VornaText kind="secondary" centred>
          {/* Keeps the space of the line until the date is known, so that nothing moves. */}
          {holder.data === undefined
            ? ' '
            : `Próximo benefício: ${holder.data?.treasuryAccountHolder?.balanceRenewal ?? 'a confirmar'}`}
        </VornaText>
      )}
    </BenefitPage>
  );
};

/** Benefits that are given once or for a special reason. */
const withoutRenewal: readonly ExtractModel[] = [
  'INCENTIVE',
  'CORPORATIVE',
  'CHRISTMAS',
  'AWARD',
  'EDUCATION',
];

const centred = { alignSelf: 'center' } as const;
