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
import { analytics } from '@/platform/analytics';
import {
  HOME_VORNA_BENEFITS_SCREEN,
  MODULE,
  ONBOARDING_SCREEN,
  type RootParams,
  type RootRoute,
} from '@/routes';
import { theme } from '@/theme';
import { deepLinks } from './deepLinks';
import { navigators } from './navigators';

/** All stacks of the app. Moving to a route whose stack there is not yet leads nowhere. */
export const RootStack = ({ initialRouteName }: { initialRouteName: string }) => {
  const container = useNavigationContainerRef();
  const shown = useRef<string>(undefined);
  const isMotionReduced = useReducedMotion();

  /** The first screen is only remembered, as the app's opening is an event of its own. */
  const logScreenView = () => {
    const name = screenName(container);
    if (!name || name === shown.current) return;
    if (shown.current) analytics.logScreenView(name, name);
    shown.current = name;
    // Where the login leads is known, so that code is fetched while people type.
    if (name === ONBOARDING_SCREEN.LOGIN) navigators.initializing.preload();
    // From the home one may go anywhere.
    if (name === HOME_VORNA_BENEFITS_SCREEN.HOME_VORNA_BENEFITS_MAIN)
      preloadWhenIdle(Object.values(navigators));
  };

  return (
    <NavigationContainer
      ref={container}
      theme={navigationTheme}
      linking={deepLinks}
      onReady={logScreenView}
      onStateChange={logScreenView}
      onUnhandledAction={warnOfUnknownPlace}
    >
      <LayerHost>
        <Stack.Navigator
          initialRouteName={
            initialRouteName === MODULE.INITIALIZING ? MODULE.INITIALIZING : MODULE.ONBARDING
          }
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
      </LayerHost>
    </NavigationContainer>
  );
};

/** The screen in front; none while the code of its stack is on its way. */
function screenName(container: NavigationContainerRef<ReactNavigation.RootParamList>) {
  const route = container.getCurrentRoute();
  const state = container.getRootState();
  const isOfRoot = route?.key === state?.routes[state.index]?.key;
  const isStack = isOfRoot && !screensWithoutStack.includes(route?.name);
  return isStack ? undefined : route?.name;
}

const screensWithoutStack: (string | undefined)[] = ['interceptationLiveness', 'tokenExpired'];

/** What shows through while a screen is on its way. */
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
    // What dims the home must not travel.
    animation: 'fade',
    // iOS can't open the facial check above a screen that is itself presented.
    presentation: Platform.OS === 'ios' ? 'card' : 'transparentModal',
  },
  tokenExpired: { gestureEnabled: false },
};

/** A screen of another stack, named without its root route, leads nowhere: whoever writes it is told. */
const warnOfUnknownPlace = ({ type, payload }: NavigationAction) => {
  // biome-ignore lint/suspicious/noConsole: for developers
  if (__DEV__) console.warn(`Nothing takes ${type} ${JSON.stringify(payload)}`);
};
