/*
 * Builds the tab navigator of the home, with its own tab bar and a shared layout around each
 * screen. Each tab's content passes through ScreenLayout, AboveTabBar and PrivateRoute, in that
 * order from the outside in. BiometricsNudge stands beside the navigator, so it isn't tied to a
 * single tab.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { tabListeners } from '@/components/LayerHost';
import { AboveTabBar } from '@/components/Screen';
import { PrivateRoute } from '@/flows/route-guard';
import { lazyScreen, preloadWhenIdle, ScreenLayout } from '@/flows/stack';
import type { HomeVornaBenefitsParams } from '@/routes/home-vorna-benefits';
import { useBeneficiaryService } from '@/services/beneficiary';
import { BiometricsNudge } from './components/BiometricsNudge';
import { HomeTabBar } from './components/tab-bar/HomeTabBar';
import { hasTabBar } from './components/tab-bar/tabLooks';
import { HomeVornaBenefitsScreen } from './screens/HomeVornaBenefitsScreen';

/** The home and its tabs. The tab with the shop exists only if the company offers it. */
export const HomeVornaBenefitsNavigator = () => {
  const [, { getFeatureFlag }] = useBeneficiaryService();
  // Runs once, after the first render. PharmacyScreen isn't in the list, as its tab is absent
  // while the flag is off.
  useEffect(() => preloadWhenIdle([VornaBenefitsV2Main, MoreMainScreen]), []);
  return (
    <>
      <Tab.Navigator
        tabBar={(bar) => <HomeTabBar {...bar} />}
        backBehavior="history"
        screenListeners={tabListeners}
        screenOptions={{ headerShown: false }}
        screenLayout={({ children, route }) => (
          <ScreenLayout>
            <AboveTabBar value={hasTabBar(route.name)}>
              <PrivateRoute>{children}</PrivateRoute>
            </AboveTabBar>
          </ScreenLayout>
        )}
      >
        <Tab.Screen name="home-vorna-benefits/main" component={HomeVornaBenefitsScreen} />
        <Tab.Screen name="vorna-benefits-v2/main" component={VornaBenefitsV2Main} />
        {getFeatureFlag('HabilitaTavelmiraStoreApp') && (
          <Tab.Screen name="pharmacy" component={PharmacyScreen} />
        )}
        <Tab.Screen name="more/main" component={MoreMainScreen} />
      </Tab.Navigator>
      <BiometricsNudge />
    </>
  );
};

/**
 * Created once at module level: a navigator made during a render would be a new component each
 * time, and its tabs would lose their state.
 */
const Tab = createBottomTabNavigator<HomeVornaBenefitsParams>();

const PharmacyScreen = lazyScreen(() => import('./pharmacy-tab/PharmacyScreen'), 'PharmacyScreen');

const MoreMainScreen = lazyScreen(() => import('./more-tab/MoreMainScreen'), 'MoreMainScreen');

/**
 * BenefitsBalanceList opens this tab by its route name, so a new name must be changed there too.
 */
const VornaBenefitsV2Main = lazyScreen(
  () => import('@/modules/vorna-benefits-v2'),
  'VornaBenefitsV2Main',
);
