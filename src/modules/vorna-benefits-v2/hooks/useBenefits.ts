import { useCallback, useMemo, useRef, useState } from 'react';
import type { BalanceItem } from '@/records/wallet';
import { logEvent } from '@/services/analytics';
import { useBeneficiaryService } from '@/services/beneficiary';
import { pharmacyBalances } from '@/services/benefits';
import { useRoute } from '@/services/navigation';
import { useStatement } from '@/services/statement';
import { adapterVornaBenfitsV2, useVornaBenefitsBalance } from '@/services/wallet';

export type Benefits = ReturnType<typeof useBenefits>;

/** The person's benefits, and the selected one. */
export function useBenefits() {
  const [{ beneficiary, isPharmacyAuthorized, isBeneficiaryVorna }] = useBeneficiaryService();
  // People without a card have no pharmacy benefit.
  const hasPharmacy = isPharmacyAuthorized && Boolean(beneficiary.activeCard?.number);
  const { statement } = useStatement();
  const { dataBalance, errorBalance, handleGetBalanceWithLoading } = useVornaBenefitsBalance();
  const [wanted, setWanted] = useWantedBalance();
  const hasScrolled = useRef(false);

  const balances = useMemo(() => {
    const pharmacy = pharmacyBalances(statement.credit).find((item) => !item.isSpecialCredit);
    const wallet = dataBalance?.map((account) => adapterVornaBenfitsV2(account));
    return [
      ...(hasPharmacy && pharmacy ? [pharmacy] : []),
      ...((isBeneficiaryVorna && wallet) || []),
    ];
  }, [hasPharmacy, isBeneficiaryVorna, statement.credit, dataBalance]);

  const loadWallet = useCallback(() => {
    if (isBeneficiaryVorna) handleGetBalanceWithLoading();
  }, [isBeneficiaryVorna, handleGetBalanceWithLoading]);

  const isWalletLoading = isBeneficiaryVorna && !dataBalance && !errorBalance;
  const found = balances.find(({ balanceId }) => balanceId === wanted);
  // The requested balance may be in the wallet, which is still loading.
  const isAwaited = typeof wanted === 'string' && isWalletLoading;

  return {
    balances,
    selected: found ?? (isAwaited ? undefined : balances[0]),
    select: ({ balanceId }: BalanceItem) => setWanted(balanceId),
    isWalletLoading,
    /** Whether the wallet could not be loaded and there are no older data. */
    hasWalletFailed: isBeneficiaryVorna && !dataBalance && errorBalance,
    /** Whether the wallet could not be loaded again, so that the shown data may be old. */
    isWalletOutdated: Boolean(dataBalance) && errorBalance,
    loadWallet,
    /** Logs the first time that the user scrolls a statement. */
    logFirstScroll: () => {
      if (!hasScrolled.current) logEvent('scroll_extrato');
      hasScrolled.current = true;
    },
  };
}

/** The balance that the user has chosen, or a newer one that the route's parameters name. */
function useWantedBalance() {
  const { params } = useRoute<'vorna-benefits-v2/main'>();
  const [opened, setOpened] = useState(params);
  const [wanted, setWanted] = useState(params?.benefitType);
  if (params !== opened) {
    setOpened(params);
    if (params) setWanted(params.benefitType);
  }
  return [wanted, setWanted] as const;
}
