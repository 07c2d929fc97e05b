import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PrivateRoute } from '@/flows/route-guard';
import { lazyScreen, stackOptions } from '@/flows/stack';
import { HOME_SCREEN, type HomeParams } from '@/routes/home';
import { HomeScreen } from './HomeScreen';

const Stack = createNativeStackNavigator<HomeParams>();

const Unavailable = lazyScreen(() => import('@/flows/stack'), 'UnavailableScreen');

const Extract = lazyScreen(() => import('@/modules/extract'), 'Extract');

/** The home of the old interface. */
export const HomeNavigator = () => (
  <Stack.Navigator
    screenOptions={{ ...stackOptions, headerShown: false }}
    screenLayout={({ children }) => <PrivateRoute>{children}</PrivateRoute>}
  >
    <Stack.Screen name={HOME_SCREEN.HOME_MAIN} component={HomeScreen} />
    <Stack.Screen name={HOME_SCREEN.MEDICATIONS_OR_AUTHORIZED_NETWORK} component={Unavailable} />
    <Stack.Screen name={HOME_SCREEN.EXTRACT_MAIN} component={Extract} />
    <Stack.Screen name={HOME_SCREEN.PROFILE_MAIN} component={Unavailable} />
  </Stack.Navigator>
);
