import { useCallback, useEffect, useMemo, useState } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { pharmacyBalances } from '@/services/benefits';
import { useFocusEffect } from '@/services/navigation';
import {
  lastStatement,
  useHomeStatement,
  usePopulateCyclesCache,
  useStatement,
} from '@/services/statement';
import { useLatest, useReturnToApp, wait } from '@/services/timing';
import {
  adapterVornaBenfitsV2,
  useVornaBenefitsBalance,
  useVornaBenefitsExtract,
} from '@/services/wallet';
import { lastEntries } from './questions';

const REFRESH_SHOWS = 1000;

/**
 * What the home shows of a person's money, each benefit only for those who have it. It is asked for
 * when the home opens, when the person comes back to the app, and when they pull the page down; what
 * could not be loaded, each time the home is shown again.
 */
export function useHomeData() {
  const [{ beneficiary, isPharmacyAuthorized, isBeneficiaryVorna }, { updateBeneficiary }] =
    useBeneficiaryService();
  const cardNumber = beneficiary.activeCard?.number;
  const { getStatement, loading, statementError, isStored } = useHomeStatement();
  const { getCyclesFromApi } = usePopulateCyclesCache();
  const { statement } = useStatement();
  const wallet = useVornaBenefitsBalance();
  const entries = useVornaBenefitsExtract();
  const { handleGetBalanceWithLoading } = wallet;
  const { getExtract } = entries;
  const [isRefreshing, setIsRefreshing] = useState(false);

  const askPharmacy = useCallback(() => {
    if (!isPharmacyAuthorized || !cardNumber) return;
    getStatement({ variables: lastStatement(cardNumber) });
    getCyclesFromApi(cardNumber);
  }, [isPharmacyAuthorized, cardNumber, getStatement, getCyclesFromApi]);

  const askWallet = useCallback(() => {
    if (!isBeneficiaryVorna) return;
    handleGetBalanceWithLoading();
    getExtract(lastEntries);
  }, [isBeneficiaryVorna, handleGetBalanceWithLoading, getExtract]);

  useEffect(askPharmacy, [askPharmacy]);
  useEffect(askWallet, [askWallet]);
  useReturnToApp(() => {
    askPharmacy();
    askWallet();
  });

  const hasPharmacyFailed = !loading && (statementError === true || isStored);
  const askAgain = useLatest(() => {
    if (hasPharmacyFailed) askPharmacy();
    if (wallet.errorBalance || entries.errorExtract) askWallet();
  });
  useFocusEffect(useCallback(() => askAgain.current(), [askAgain]));

  const refresh = async () => {
    if (isPharmacyAuthorized) {
      setIsRefreshing(true);
      updateBeneficiary();
    }
    askPharmacy();
    askWallet();
    await wait(REFRESH_SHOWS);
    setIsRefreshing(false);
  };

  const isStatementKnown = Boolean(statement.cardNumber);
  const pharmacyItems = useMemo(
    () => (isStatementKnown ? pharmacyBalances(statement.credit) : undefined),
    [isStatementKnown, statement.credit],
  );
  const walletItems = useMemo(
    () => wallet.dataBalance?.map((account) => adapterVornaBenfitsV2(account)),
    [wallet.dataBalance],
  );

  return {
    // Without a card there is nothing to ask for.
    pharmacy:
      isPharmacyAuthorized && (cardNumber || !beneficiary.id)
        ? { data: pharmacyItems, hasFailed: hasPharmacyFailed, onRetry: askPharmacy }
        : undefined,
    wallet: isBeneficiaryVorna
      ? { data: walletItems, hasFailed: wallet.errorBalance, onRetry: askWallet }
      : undefined,
    lastEntries: isBeneficiaryVorna
      ? {
          data: entries.dataExtract,
          balances: walletItems,
          hasFailed: entries.errorExtract,
          onRetry: askWallet,
        }
      : undefined,
    refresh,
    isRefreshing,
  };
}
