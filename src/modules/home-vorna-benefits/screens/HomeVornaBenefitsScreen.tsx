/*
 * Lays out the home as one scrolling page that can be pulled down to refresh. The person comes
 * from the beneficiary service, while useHomeData supplies the balances and the last entries and
 * also does the refresh. The cards are reached in two steps: the cards section only raises a flag,
 * the flag mounts the password sheet, and its confirmation navigates. A failed pharmacy or wallet
 * balance also mounts a check of the login.
 */
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { Page } from '@/components/Page';
import { StoresNearby } from '@/flows/best-prices';
import { BottomSheetPasswordValidation } from '@/flows/password-check';
import { useOpenPushTarget } from '@/flows/push-target';
import { CheckLogin } from '@/flows/route-guard';
import { InterceptorLiveness } from '@/modules/interceptationLiveness';
import { NetPromoterScoreCardButton } from '@/modules/net-promoter-score';
import { ModalActiveBeneficts } from '@/modules/programs';
import { logScreenView } from '@/services/analytics';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useNavigation, useScrollToTop } from '@/services/navigation';
import { useNotificationsState } from '@/services/notifications';
import { theme } from '@/theme';
import { BalanceElement } from '../components/balances/BalanceElement';
import { MyCardsElement } from '../components/balances/MyCardsElement';
import { BannersElement } from '../components/banners/BannersElement';
import { HeaderElement } from '../components/header/HeaderElement';
import { Partners } from '../components/Partners';
import { LastTransactionsElement } from '../components/transactions/LastTransactionsElement';
import { useHomeData } from '../hooks/useHomeData';

export const HomeVornaBenefitsScreen = () => {
  const [{ beneficiary, loading }] = useBeneficiaryService();
  const [{ data }] = useNotificationsState();
  const { navigate } = useNavigation();
  const { pharmacy, wallet, lastEntries, refresh, isRefreshing } = useHomeData();
  // The sheet is mounted only while this is true, so each opening starts with a fresh one.
  const [isCheckingPassword, setIsCheckingPassword] = useState(false);
  const page = useRef<ScrollView>(null);
  useScrollToTop(page);
  // False until the beneficiary has an id, so that a push target can wait for the person's data.
  useOpenPushTarget(Boolean(beneficiary.id));
  // The empty list of dependencies logs the view once per mount, not at each refresh.
  useEffect(() => logScreenView('home_viewed'), []);

  // Runs only when the password sheet is confirmed. Lowering the flag matters because this screen
  // can stay mounted below the cards, and the sheet would still be there on the way back.
  const openCards = () => {
    navigate('more', { screen: 'more/my-cards' });
    logScreenView('lista_cartao', 'more/my-cards');
    setIsCheckingPassword(false);
  };

  return (
    <Page
      scrollRef={page}
      onRefresh={refresh}
      isRefreshing={isRefreshing}
      contentStyle={styles.content}
    >
      <ModalActiveBeneficts />
      <View style={styles.top}>
        <View>
          <HeaderElement
            name={beneficiary.person?.name}
            unreadNotifications={data.userUnreadNotifications.length}
          />
          <View style={styles.survey}>
            <NetPromoterScoreCardButton />
          </View>
        </View>
        <BannersElement loading={loading && !beneficiary.id} />
      </View>
      <View style={styles.money}>
        <BalanceElement pharmacy={pharmacy} wallet={wallet} />
        <MyCardsElement navigateToCards={() => setIsCheckingPassword(true)} />
      </View>
      <Partners />
      <StoresNearby />
      {lastEntries && <LastTransactionsElement {...lastEntries} />}
      <InterceptorLiveness beneficiary={beneficiary} />
      {/* The failure may mean that the session has ended. Then trying again would not help. */}
      {(pharmacy?.hasFailed || wallet?.hasFailed) && <CheckLogin onSuccess={doNothing} />}
      {isCheckingPassword && (
        <BottomSheetPasswordValidation
          isVisible
          setIsVisible={setIsCheckingPassword}
          title="Meus cartões"
          handleOnPressConfirm={openCards}
          handleOnPressCancel={() => setIsCheckingPassword(false)}
        />
      )}
    </Page>
  );
};

/**
 * CheckLogin gets a callback, but nothing has to follow here when the login turns out to be valid.
 */
const doNothing = () => undefined;

const { space } = theme.v2;

/**
 * The survey's margins add 5.56 % on both sides, which gives 111.12 % of the width, and 90 % of
 * that is about 100 %. Its "top" moves it down without moving its neighbours. The negative margin
 * of the top section makes the gap below it smaller than the page's usual one, by space.xs.
 */
const styles = StyleSheet.create({
  content: { gap: space.xl, paddingTop: space.md, paddingBottom: space.xl },
  top: { gap: space.md, marginBottom: -space.xs },
  // The invitation uses 90 % of its parent's width. The margins make it as wide as the other sections.
  survey: { marginHorizontal: '-5.56%', top: space.xs },
  money: { gap: space.md },
});
