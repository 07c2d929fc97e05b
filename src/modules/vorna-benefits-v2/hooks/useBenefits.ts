import { useCallback, useMemo, useRef, useState } from 'react';
import type { BalanceItem } from '@/records/wallet';
import { logEvent } from '@/services/analytics';
import { useBeneficiaryService } from '@/services/beneficiary';
import { pharmacyBalances } from '@/services/benefits';
import { useRoute } from '@/services/navigation';
import { useStatement } from '@/services/statement';
import { adapterVornaBenfitsV2, useVornaBenefitsBalance } from '@/services/wallet';

export type Benefits = ReturnType<typeof useBenefits>;

/** The benefits that a person can look at, and the one that is looked at. */
export function useBenefits() {
  const [{ beneficiary, isPharmacyAuthorized, isBeneficiaryVorna }] = useBeneficiaryService();
  // Without a card there is no pharmacy benefit to ask for.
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
  // Whether the wallet has the balance that was meant is known once it is there.
  const isAwaited = typeof wanted === 'string' && isWalletLoading;

  return {
    balances,
    selected: found ?? (isAwaited ? undefined : balances[0]),
    select: ({ balanceId }: BalanceItem) => setWanted(balanceId),
    isWalletLoading,
    /** Nothing is known of it, not even from before. */
    hasWalletFailed: isBeneficiaryVorna && !dataBalance && errorBalance,
    /** It is known from before, and may have changed since. */
    isWalletOutdated: Boolean(dataBalance) && errorBalance,
    loadWallet,
    /** Tells that somebody looks at a statement: once, whichever benefits it is about. */
    logFirstScroll: () => {
      if (!hasScrolled.current) logEvent('scroll_extrato');
      hasScrolled.current = true;
    },
  };
}

/** The balance that was chosen here or, after that, by whoever opened the screen. */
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
