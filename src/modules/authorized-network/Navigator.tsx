import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { PrivateRoute } from '@/flows/route-guard';
import { lazyScreen, preloadWhenIdle, ScreenLayout, stackOptions } from '@/flows/stack';
import {
  AUTHORIZED_NETWORK_SCREEN,
  type AuthorizedNetworkParams,
} from '@/routes/authorized-network';

/** Where the pharmacy benefit is accepted: four screens of the old interface, four of the new one. */
export const AuthorizedNetworkNavigator = () => {
  useEffect(() => preloadWhenIdle(Object.values(screens)), []);
  return (
    <Stack.Navigator
      screenOptions={{ ...stackOptions, headerShown: false }}
      screenLayout={({ children }) => (
        <PrivateRoute>
          <ScreenLayout>{children}</ScreenLayout>
        </PrivateRoute>
      )}
    >
      {Object.values(AUTHORIZED_NETWORK_SCREEN).map((name) => (
        <Stack.Screen key={name} name={name} component={screens[name]} />
      ))}
    </Stack.Navigator>
  );
};

const Stack = createNativeStackNavigator<AuthorizedNetworkParams>();

const screens: Record<keyof AuthorizedNetworkParams, ReturnType<typeof lazyScreen>> = {
  'authorized-network/map': lazyScreen(() => import('./map/MapScreen'), 'MapScreen'),
  'authorized-network/favorites': lazyScreen(() => import('./favourites/Favorites'), 'Favorites'),
  'authorized-network/close-to-me': lazyScreen(
    () => import('./lists/CloseToMeScreen'),
    'CloseToMeScreen',
  ),
  'authorized-network/search': lazyScreen(() => import('./search/SearchScreen'), 'SearchScreen'),
  'authorized-network/map-vorna': lazyScreen(
    () => import('./map/MapVornaScreen'),
    'MapVornaScreen',
  ),
  'authorized-network/favorites-vorna': lazyScreen(
    () => import('./favourites/FavoritesVornaScreen'),
    'FavoritesVornaScreen',
  ),
  'authorized-network/close-to-me-vorna': lazyScreen(
    () => import('./lists/CloseToMeVornaScreen'),
    'CloseToMeVornaScreen',
  ),
  'authorized-network/search-vorna': lazyScreen(
    () => import('./search/SearchVornaScreen'),
    'SearchVornaScreen',
  ),
};
