import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PrivateRoute } from '@/flows/route-guard';
import { lazyScreen, stackOptions } from '@/flows/stack';
import { PROFILE_SCREEN, type ProfileParams } from '@/routes/profile';

/** The account screens of the old interface. */
export const ProfileNavigator = () => (
  <Stack.Navigator
    screenOptions={{ ...stackOptions, headerShown: false }}
    screenLayout={({ children }) => <PrivateRoute>{children}</PrivateRoute>}
  >
    {Object.values(PROFILE_SCREEN).map((name) =>
      name === PROFILE_SCREEN.CHANGE_PASSWORD_CARD ? (
        <Stack.Screen
          key={name}
          name={name}
          component={ChangePasswordCard}
          options={{ headerShown: true }}
        />
      ) : (
        <Stack.Screen key={name} name={name} component={Unavailable} />
      ),
    )}
  </Stack.Navigator>
);

const Stack = createNativeStackNavigator<ProfileParams>();

const Unavailable = lazyScreen(() => import('@/flows/stack'), 'UnavailableScreen');

const ChangePasswordCard = lazyScreen(
  () => import('./card-edit/ChangePasswordCard'),
  'ChangePasswordCard',
);
