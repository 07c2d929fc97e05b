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
import { useLatest, useReturnToApp, wait, within } from '@/services/timing';
import {
  adapterVornaBenfitsV2,
  useVornaBenefitsBalance,
  useVornaBenefitsExtract,
} from '@/services/wallet';
import { lastEntries } from './questions';

const REFRESH_SHOWS = 1000;

/** How many milliseconds another try waits for the person's newest data. */
const PATIENCE = 5000;

/**
 * The balances and entries on the home, only for the benefits that the person has. They are loaded when
 * the home opens, when the person returns to the app and when the person pulls the page down. Failed
 * requests are repeated at each return to the home.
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
  const [isRenewing, setIsRenewing] = useState(false);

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

  useEffect(() => {
    if (!isRenewing) askPharmacy();
  }, [isRenewing, askPharmacy]);
  useEffect(askWallet, [askWallet]);
  useReturnToApp(() => {
    askPharmacy();
    askWallet();
  });

  const hasPharmacyFailed = !loading && !isRenewing && (statementError === true || isStored);
  /** Renews the person's data first, because the card may have been replaced since they were loaded. */
  const retryPharmacy = async () => {
    setIsRenewing(true);
    await within(PATIENCE, updateBeneficiary());
    setIsRenewing(false);
  };
  const askAgain = useLatest(() => {
    if (hasPharmacyFailed) retryPharmacy();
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
    // Without a card there is no pharmacy benefit.
    pharmacy:
      isPharmacyAuthorized && (cardNumber || !beneficiary.id)
        ? { data: pharmacyItems, hasFailed: hasPharmacyFailed, onRetry: retryPharmacy }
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
