/*
 * Puts the home tab together from three sources: the beneficiary record, the company's rules and
 * the balance state of `useHome`. Data flows down as props, and presses come back up as callbacks
 * that report to analytics, navigate or change local state. `showBalance` joins two children: the
 * header toggles it and the balance cards read it to show or hide amounts. The family list feeds
 * both the shortcuts and the swipeable cards. Pulling the page down calls `home.refresh`, while
 * the record's own `loading` drives the header, the virtual card and the shortcuts.
 */
import { useCallback, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PullToRefresh } from '@/components/PullToRefresh';
import { SafeArea, Screen } from '@/components/Screen';
import { TheText } from '@/components/TheText';
import { SwipeCards, useScreenReader, VirtualCard } from '@/flows/family-cards';
import { useOpenPushTarget } from '@/flows/push-target';
import {
  onAuthorizedNewCardPress,
  onMedicationCardPress,
  onShortcutPress,
} from '@/services/analytics';
import { useRouteContext } from '@/services/app-state';
import {
  getBeneficiaryFamilyInfo,
  getBeneficiaryFirstName,
  getCardLastNumbers,
  useBeneficiaryService,
  useCompanyRulesByAppBenefits,
} from '@/services/beneficiary';
import { FirebaseApp, getJsonRC } from '@/services/firebase';
import { useFocusEffect, useNavigation } from '@/services/navigation';
import { useNotificationsState } from '@/services/notifications';
import { theme } from '@/theme';
import { SearchAuthorized } from '../drawings/SearchAuthorized';
import { SearchMedications } from '../drawings/SearchMedications';
import { BalanceElement } from './balances/BalanceElement';
import { HeaderElement } from './header/HeaderElement';
import { SearchTile } from './SearchTile';
import { Shortchuts } from './shortcuts/Shortchuts';
import type { ShortcutTarget } from './shortcuts/useShortcuts';
import { useHome } from './useHome';

/** The first tab: the pharmacy benefit's balance, the searches, the family's cards and shortcuts. */
export const HomeScreen = () => {
  const { navigate, push, isFocused } = useNavigation();
  const [{ beneficiary, company, loading }] = useBeneficiaryService();
  const [{ data: notifications }] = useNotificationsState();
  const { companyFirebaseParameters } = useCompanyRulesByAppBenefits();
  const { saveRouteContext } = useRouteContext();
  const isReadAloud = useScreenReader();
  const home = useHome();
  // Starts hidden and lives in this component, so amounts are hidden again whenever the screen is
  // mounted anew.
  const [showBalance, setShowBalance] = useState(false);
  const [isFamilyVisible, setIsFamilyVisible] = useState(false);
  // False until the effect below has run, so the first render has no shortcuts section.
  const [hasShortcuts, setHasShortcuts] = useState(false);
  // An empty object stands for a record that has not arrived, so the hook receives false until the
  // beneficiary has at least one key. `Object.keys` throws on null or undefined, so the service
  // has to supply an object even before loading.
  useOpenPushTarget(Object.keys(beneficiary).length > 0);

  // Runs at each focus and not just at mounting, so coming back to the tab reads the shortcuts
  // setting again. The callback needs a stable identity: a new one at each render would start the
  // effect again while the screen is focused.
  useFocusEffect(
    useCallback(() => {
      // Not awaited, so the setting below is read without waiting for it. The empty catch keeps a
      // rejected promise from surfacing as an unhandled rejection.
      new FirebaseApp().suppressInAppMessage(false).catch(() => undefined);
      // The second argument has `active: false`, so falling back to it leaves the shortcuts
      // hidden.
      setHasShortcuts(getJsonRC('shortcuts', { active: false }).active);
    }, []),
  );

  // Keeps the same result between renders until the beneficiary or the company is replaced, so
  // toggling the balance does not compute the family again.
  const family = useMemo(
    () => getBeneficiaryFamilyInfo(beneficiary, company),
    [beneficiary, company],
  );
  // `activeCard` may be missing, hence the optional access. Without last numbers the virtual card
  // gets an empty text. Otherwise twelve zeros go in front: '1234' becomes '0000000000001234', the
  // length of a full card number.
  const lastNumbers = getCardLastNumbers(beneficiary.activeCard?.number);

  const searchMedications = () => {
    onMedicationCardPress();
    // Otherwise the search would add products to a refund.
    saveRouteContext({});
    // `initial: false` keeps the first screen of the medications stack below the search, so going
    // back leads there. Without it the search itself would become the bottom of that stack.
    navigate('medications', { screen: 'medications/search', initial: false });
  };
  // Chooses between two ways to see the family's cards: a screen of their own when a screen reader
  // is on, the swipeable overlay otherwise. The overlay's state is left alone in the first case.
  const openCards = useCallback(() => {
    if (isReadAloud) navigate('cards');
    else setIsFamilyVisible(true);
  }, [isReadAloud, navigate]);
  // A target is the argument list of `push`, with the route name first, which is why it can be
  // spread and why its first item names the destination for analytics. `isFocused` is called at
  // the time of the press, since a value taken during rendering could be out of date by the second
  // tap.
  const openShortcut = useCallback(
    (target: ShortcutTarget) => {
      // Ignores the second of two quick taps.
      if (!isFocused()) return;
      // Stands after the focus check, so an ignored tap is not counted as a press.
      onShortcutPress({ goTo: target[0] });
      // The stack may be open below the home already. `navigate` would return to it and close the home.
      push(...target);
    },
    [push, isFocused],
  );

  // `SwipeCards` is a sibling of the screen and not a child of the `ScrollView`, so it does not
  // scroll with the page.
  return (
    <>
      <Screen fullScreen bgcolor={theme.palette.background.greyLight}>
        <SafeArea>
          <ScrollView
            showsVerticalScrollIndicator={false}
            refreshControl={
              <PullToRefresh refreshing={home.isRefreshing} onRefresh={home.refresh} />
            }
            contentContainerStyle={styles.page}
          >
            <HeaderElement
              firstName={getBeneficiaryFirstName(beneficiary.person?.name)}
              loading={loading}
              userUnreadNotifications={notifications.userUnreadNotifications}
              showBalance={showBalance}
              handleSetShowBalance={() => setShowBalance(!showBalance)}
            />
            <BalanceElement
              companyFirebaseParameters={companyFirebaseParameters}
              isBannerLoading={home.isBannerLoading}
              credit={home.credit}
              isLoading={home.isBalanceLoading}
              hasFailed={home.hasBalanceFailed}
              showBalanceValue={showBalance}
            />
            <View style={styles.tiles}>
              <SearchTile
                lines={['Busca', 'de produtos']}
                drawing={<SearchMedications width={58} height={58} />}
                accessibilityLabel="Busca de Produtos"
                accessibilityHint="Irá para a tela de buscar medicamentos"
                onPress={searchMedications}
              />
              <SearchTile
                lines={['Rede', 'credenciada']}
                drawing={<SearchAuthorized width={58} height={58} />}
                accessibilityLabel="Buscar Credenciados"
                accessibilityHint="Irá para a tela de buscar farmácias"
                onPress={() => {
                  onAuthorizedNewCardPress();
                  navigate('authorized-network');
                }}
              />
            </View>
            <View style={styles.card}>
              <VirtualCard
                useSkeleton
                isLoading={loading}
                cardLastNumbers={lastNumbers ? `000000000000${lastNumbers}` : ''}
                handleSetCardVisible={openCards}
              />
            </View>
            {hasShortcuts && (
              <View>
                <TheText variant="h5" style={styles.title}>
                  Acesso rápido
                </TheText>
                <Shortchuts
                  family={family}
                  beneficiary={beneficiary}
                  isLoading={loading}
                  isRefundLoading={home.isRefundLoading}
                  handleOnPress={openShortcut}
                />
              </View>
            )}
          </ScrollView>
        </SafeArea>
      </Screen>
      <SwipeCards visible={isFamilyVisible} setVisible={setIsFamilyVisible} family={family} />
    </>
  );
};

/**
 * `gap` spaces the sections vertically, and a section that renders null takes no gap. The page has
 * no horizontal padding, because the row of balances runs to the right edge. Other sections set
 * their own.
 */
const styles = StyleSheet.create({
  page: { gap: 16, paddingBottom: 24 },
  tiles: { flexDirection: 'row', gap: 16, paddingHorizontal: 16 },
  // The tile itself adds the rest of the margin.
  card: { paddingHorizontal: 8 },
  title: { paddingHorizontal: 16 },
});
