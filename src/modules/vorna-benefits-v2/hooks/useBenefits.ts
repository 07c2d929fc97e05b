import { useCallback, useMemo, useState } from 'react';
import type { BalanceItem } from '@/records/wallet';
import { useBeneficiaryService } from '@/services/beneficiary';
import { pharmacyBalances } from '@/services/benefits';
import { useRoute } from '@/services/navigation';
import { useStatement } from '@/services/statement';
import { adapterVornaBenfitsV2, useVornaBenefitsBalance } from '@/services/wallet';

export type Benefits = ReturnType<typeof useBenefits>;

/** The benefits that a person can look at, and the one that is looked at. */
export function useBenefits() {
  const [{ isPharmacyAuthorized, isBeneficiaryVorna }] = useBeneficiaryService();
  const { statement } = useStatement();
  const { dataBalance, errorBalance, handleGetBalanceWithLoading } = useVornaBenefitsBalance();
  const [wanted, setWanted] = useWantedBalance();

  const balances = useMemo(() => {
    const pharmacy = pharmacyBalances(statement.credit).find((item) => !item.isSpecialCredit);
    const wallet = dataBalance?.map((account) => adapterVornaBenfitsV2(account));
    return [
      ...(isPharmacyAuthorized && pharmacy ? [pharmacy] : []),
      ...((isBeneficiaryVorna && wallet) || []),
    ];
  }, [isPharmacyAuthorized, isBeneficiaryVorna, statement.credit, dataBalance]);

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
    loadWallet,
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
