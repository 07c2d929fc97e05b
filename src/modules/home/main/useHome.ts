import { useCallback, useEffect, useState } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useRefund } from '@/services/refund';
import {
  lastStatement,
  useHomeStatement,
  usePopulateCyclesCache,
  useStatement,
} from '@/services/statement';
import { wait } from '@/services/timing';
import { useVornaBenefitsBalance } from '@/services/wallet';

const REFRESH_SHOWS = 1000;

/** The data of the home. Loaded again when the active card changes and when the page is pulled down. */
export function useHome() {
  const [{ beneficiary, isBeneficiaryVorna, loading }, { updateBeneficiary }] =
    useBeneficiaryService();
  const cardNumber = beneficiary.activeCard?.number;
  const { getStatement, statementLoaded, statementError } = useHomeStatement();
  const { loading: cyclesLoading, getCyclesFromApi } = usePopulateCyclesCache();
  const { statement } = useStatement();
  const { isTokenBounded, bindToken } = useRefund();
  const { loadingBalance, handleGetBalanceWithLoading } = useVornaBenefitsBalance();
  const [isWalletAsked, setIsWalletAsked] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const askAboutCard = useCallback(() => {
    if (!cardNumber) return;
    getCyclesFromApi(cardNumber);
    getStatement({ variables: lastStatement(cardNumber) });
    bindToken({ variables: { cardNumber } });
  }, [cardNumber, getCyclesFromApi, getStatement, bindToken]);

  /** Loads the wallet, which this home doesn't show, so that other screens have it without a connection. */
  const askAboutWallet = useCallback(() => {
    setIsWalletAsked(true);
    handleGetBalanceWithLoading();
  }, [handleGetBalanceWithLoading]);

  useEffect(askAboutCard, [askAboutCard]);
  useEffect(() => {
    if (isBeneficiaryVorna) askAboutWallet();
  }, [isBeneficiaryVorna, askAboutWallet]);

  const refresh = async () => {
    setIsRefreshing(true);
    askAboutCard();
    askAboutWallet();
    updateBeneficiary();
    await wait(REFRESH_SHOWS);
    setIsRefreshing(false);
  };

  const hasFailed = statementError === true && !statementLoaded;
  return {
    isBannerLoading: loading || (isWalletAsked && loadingBalance),
    /** The credit of the active card. During a new request and after a failure it keeps the old value. */
    credit: statement.credit,
    isBalanceLoading: Boolean(cardNumber) && !hasFailed && (!statementLoaded || cyclesLoading),
    hasBalanceFailed: hasFailed,
    /** False for people without a card, who have no refunds. */
    isRefundLoading: Boolean(cardNumber) && !isTokenBounded,
    isRefreshing,
    refresh,
  };
}
