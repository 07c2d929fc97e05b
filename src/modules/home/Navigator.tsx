/*
 * Sets up four bottom tabs with a tab bar of its own. The first tab is part of the main bundle's
 * imports, and the other three are lazy. Every tab's content is wrapped in the same layers, with
 * PrivateRoute innermost, so a new tab gets the route guard without any code of its own.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { tabListeners } from '@/components/LayerHost';
import { AboveTabBar } from '@/components/Screen';
import { PrivateRoute } from '@/flows/route-guard';
import { lazyScreen, preloadWhenIdle, ScreenLayout } from '@/flows/stack';
import type { HomeParams } from '@/routes/home';
import { HomeScreen } from './main/HomeScreen';
import { HomeTabBar } from './tab-bar/HomeTabBar';
import { tabOptions } from './tab-bar/tabOptions';

/** The old interface's home and its tabs. */
export const HomeNavigator = () => {
  // Loads the three lazy tabs ahead of their first visit, once per mount. A new lazy tab has to be
  // added to this list too.
  useEffect(() => preloadWhenIdle([MedicationsOrAuthorizedNetwork, Extract, MyProfile]), []);
  return (
    <Tab.Navigator
      tabBar={(bar) => <HomeTabBar {...bar} />}
      screenListeners={tabListeners}
      screenOptions={({ route }) => tabOptions(route.name)}
      screenLayout={({ children }) => (
        <ScreenLayout>
          <AboveTabBar value>
            <PrivateRoute>{children}</PrivateRoute>
          </AboveTabBar>
        </ScreenLayout>
      )}
    >
      <Tab.Screen name="home/main" component={HomeScreen} />
      <Tab.Screen
        name="medications-or-authorizedNetwork"
        component={MedicationsOrAuthorizedNetwork}
      />
      <Tab.Screen name="extract/main" component={Extract} />
      <Tab.Screen name="profile/main" component={MyProfile} />
    </Tab.Navigator>
  );
};

/**
 * HomeParams ties the tab names to their parameters, so a name that is missing there fails the
 * type check.
 */
const Tab = createBottomTabNavigator<HomeParams>();

/**
 * The second argument names the export to show and must match it exactly.
 */
const MedicationsOrAuthorizedNetwork = lazyScreen(
  () => import('./search/MedicationsOrAuthorizedNetwork'),
  'MedicationsOrAuthorizedNetwork',
);

const Extract = lazyScreen(() => import('@/modules/extract'), 'Extract');

const MyProfile = lazyScreen(() => import('./more-tab/MyProfile'), 'MyProfile');
