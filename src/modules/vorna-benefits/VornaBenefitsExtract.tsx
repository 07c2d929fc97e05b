/*
 * Keeps one pair of month offset and balance id, and every request for entries goes through `load`
 * with such a pair. A card that comes into sight in the header calls `showBalance`, the months bar
 * changes the offset, and a pull or a retry repeats the current pair. The balances are fetched
 * separately, on mount and on retry.
 */
import { use, useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Entrance } from '@/components/Box';
import { ErrorScreen } from '@/components/GeneralError';
import { Loading } from '@/components/Loading';
import { PullToRefresh } from '@/components/PullToRefresh';
import { AboveList, Screen, ScreenScroll } from '@/components/Screen';
import { TheText } from '@/components/TheText';
import { EmptyState, MonthsBar } from '@/flows/statement';
import { useVornaBenefitsBalance, useVornaBenefitsExtract } from '@/services/wallet';
import { theme } from '@/theme';
import { ExtractItem } from './ExtractItem';
import { ExtractHeader } from './header/ExtractHeader';
import { monthBefore } from './month';
import { RequestedBalance } from './RequestedBalance';

/** The greatest number of entries in an answer. */
const FULL_LIST = 100;

/** The balances of the wallet, and the entries of the selected one for each month. */
export const VornaBenefitsExtract = () => {
  // Used only until a card has reported its id. It brings the card of that balance to the front of
  // the header.
  const requested = use(RequestedBalance);
  const { height } = useWindowDimensions();
  const { loadingBalance, errorBalance, dataBalance, handleGetBalanceWithLoading } =
    useVornaBenefitsBalance();
  const { loadingExtract, errorExtract, dataExtract, getExtract } = useVornaBenefitsExtract();
  /** The shown balance and month. `offset` is how many months before the current one it is. */
  const [{ offset, balanceId }, setShown] = useState<{ offset: number; balanceId?: string }>({
    offset: 0,
  });
  // Raised by a retry and lowered by the next card that reports. A ref is enough, since nothing on
  // the screen depends on it.
  const isRetry = useRef(false);

  const load = useCallback(
    (shown: { offset: number; balanceId?: string }) => {
      // Set together with the request, so that the months bar names the month being fetched.
      setShown(shown);
      // With an offset of 2 in January 2027, this is the whole of November 2026.
      const { starts, ends } = monthBefore(shown.offset);
      getExtract({ starts, ends, page: 1, balanceId: shown.balanceId });
    },
    [getExtract],
  );

  // No card has reported yet, so the first request carries no balance id. The effect runs again if
  // either function changes, which would return the user to the current month, so both must stay
  // the same between renders.
  useEffect(() => {
    handleGetBalanceWithLoading();
    load({ offset: 0 });
  }, [handleGetBalanceWithLoading, load]);

  const showBalance = (id: string) => {
    // After a retry the cards appear again and report the same balance. The month must not change then.
    const isKept = isRetry.current && id === balanceId;
    // Lowered whichever card reports, so that a later swipe back to the same balance loads it
    // again.
    isRetry.current = false;
    // Another balance starts at the current month, whatever month was shown before.
    if (!isKept) load({ offset: 0, balanceId: id });
  };

  // An error alone does not replace the screen: balances or entries from an earlier load remain
  // visible. The error screen appears only where one of the two has failed with nothing to show.
  const isUnknown = (errorBalance && !dataBalance) || (errorExtract && !dataExtract);
  if (isUnknown) {
    const retry = () => {
      isRetry.current = true;
      handleGetBalanceWithLoading();
      // Repeats the same month and balance. The header was unmounted by the error screen and will
      // report its first card again, which `showBalance` then has to ignore.
      load({ offset, balanceId });
    };
    return (
      <ErrorScreen
        message="Houve um problema para acessar a tela de extrato. Verifique sua conexão com a internet e tente novamente."
        onRetry={retry}
      />
    );
  }

  const { name, year } = monthBefore(offset);
  const entries = dataExtract ?? [];
  // While either request runs, a loading indicator takes the place of the list, so PullToRefresh
  // keeps `refreshing` false. A pull reloads the entries but not the balances. The next arrow is
  // disabled at offset 0, which keeps the offset from becoming negative. The closing line appears
  // only when the answer holds exactly FULL_LIST entries.
  return (
    <Screen fullScreen statusBarStyle="light-content" bgcolor={theme.palette.background.paper}>
      <AboveList>
        <Entrance animation="bounceInRight">
          <ExtractHeader
            balances={dataBalance}
            updateHeader={loadingBalance}
            onChangeModel={showBalance}
            balanceId={balanceId ?? requested}
          />
        </Entrance>
      </AboveList>
      <Entrance animation="bounceIn">
        <MonthsBar
          currentMonth={name}
          currentYear={year}
          onBackPress={() => load({ offset: offset + 1, balanceId })}
          onNextPress={() => load({ offset: offset - 1, balanceId })}
          nextDisabled={offset === 0}
        />
      </Entrance>
      {loadingBalance || loadingExtract ? (
        <View style={styles.loading}>
          <Loading />
        </View>
      ) : (
        <ScreenScroll
          showsVerticalScrollIndicator={false}
          refreshControl={
            <PullToRefresh refreshing={false} onRefresh={() => load({ offset, balanceId })} />
          }
        >
          {entries.length === 0 && (
            <View style={{ height: height / 2 }}>
              <EmptyState />
            </View>
          )}
          {entries.map((entry, position) => (
            <ExtractItem
              // biome-ignore lint/suspicious/noArrayIndexKey: entries have no ids, and never move
              key={position}
              purchaseDate={entry.transactionDate}
              description={entry.merchantName || entry.description}
              transactionStatus={entry.transactionStatus}
              price={entry.transactionValue}
            />
          ))}
          {entries.length === FULL_LIST && (
            <TheText weight="bold" align="center" color="textSecondary" style={styles.end}>
              Fim da lista com 100 últimas transações
            </TheText>
          )}
        </ScreenScroll>
      )}
    </Screen>
  );
};

const styles = StyleSheet.create({
  loading: { height: '50%', justifyContent: 'center' },
  end: { padding: 16 },
});
