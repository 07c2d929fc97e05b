import {
  DefaultTheme,
  type NavigationAction,
  NavigationContainer,
  type NavigationContainerRef,
  useNavigationContainerRef,
} from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useRef } from 'react';
import { Platform } from 'react-native';
import { LayerHost } from '@/components/LayerHost';
import { useReducedMotion } from '@/components/motion';
import { preloadWhenIdle, ScreenLayout } from '@/flows/stack';
import { WithdrawallModalProvider } from '@/flows/withdrawal';
import type { RootParams, RootRoute } from '@/routes';
import { logScreenView } from '@/services/analytics';
import { theme } from '@/theme';
import { deepLinks } from './deepLinks';
import { navigators } from './navigators';

/** The stacks of all features. */
export const RootStack = ({ initialRouteName }: { initialRouteName: string }) => {
  const container = useNavigationContainerRef();
  const shown = useRef<string>(undefined);
  const isMotionReduced = useReducedMotion();

  /** Logs each change of the screen. The first screen is not logged: opening the app has its own event. */
  const noteScreen = () => {
    const name = screenName(container);
    if (!name || name === shown.current) return;
    if (shown.current) logScreenView(name, name);
    shown.current = name;
    // Loads the code of the next stack while the user types.
    if (name === 'onboarding/login') navigators.initializing.preload();
    // The home leads to all features, so the code of all of them is loaded.
    if (name === 'home-vorna-benefits/main') preloadWhenIdle(Object.values(navigators));
  };

  return (
    <NavigationContainer
      ref={container}
      theme={navigationTheme}
      linking={deepLinks}
      // The library would name the browser's tab after the route. `tabTitle.ts` uses the page's heading.
      documentTitle={{ enabled: false }}
      onReady={noteScreen}
      onStateChange={noteScreen}
      onUnhandledAction={warnOfUnknownPlace}
    >
      <LayerHost>
        <WithdrawallModalProvider>
          <Stack.Navigator
            initialRouteName={initialRouteName === 'initializing' ? 'initializing' : 'onboarding'}
            screenLayout={ScreenLayout}
            screenOptions={{
              headerShown: false,
              animation: isMotionReduced ? 'fade' : travel,
            }}
          >
            {routes.map((name) => (
              <Stack.Screen
                key={name}
                name={name}
                component={navigators[name]}
                options={options[name]}
              />
            ))}
          </Stack.Navigator>
        </WithdrawallModalProvider>
      </LayerHost>
    </NavigationContainer>
  );
};

/** The name of the visible screen; undefined while the code of its stack is loading. */
function screenName(container: NavigationContainerRef<ReactNavigation.RootParamList>) {
  const route = container.getCurrentRoute();
  const state = container.getRootState();
  const isOfRoot = route?.key === state?.routes[state.index]?.key;
  const isStack = isOfRoot && !screensWithoutStack.includes(route?.name);
  return isStack ? undefined : route?.name;
}

const screensWithoutStack: (string | undefined)[] = ['interceptationLiveness', 'tokenExpired'];

/** The colours behind the screens, which can be seen while a screen moves in. */
const navigationTheme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: theme.v2.palette.neutral.white },
};

const travel = Platform.OS === 'android' ? 'fade_from_bottom' : 'default';

const Stack = createNativeStackNavigator<RootParams>();

const isRoute = (name: string): name is RootRoute => name in navigators;

const routes = Object.keys(navigators).filter(isRoute);

const options: { [Name in RootRoute]?: NativeStackNavigationOptions } = {
  interceptationLiveness: {
    gestureEnabled: false,
    // The screen darkens the home: it has to fade in, not slide in.
    animation: 'fade',
    // On iOS the facial check can't open above a screen that is presented as a modal.
    presentation: Platform.OS === 'ios' ? 'card' : 'transparentModal',
  },
  tokenExpired: { gestureEnabled: false },
};

/** Warns developers about a navigation that finds no screen, such as one without its stack's name. */
const warnOfUnknownPlace = ({ type, payload }: NavigationAction) => {
  // biome-ignore lint/suspicious/noConsole: for developers
  if (__DEV__) console.warn(`Nothing takes ${type} ${JSON.stringify(payload)}`);
};
