import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PrivateRoute } from '@/flows/route-guard';
import { HOME_VORNA_BENEFITS_SCREEN } from '@/routes/home-vorna-benefits';
import { HomeVornaBenefitsScreen } from './screens/HomeVornaBenefitsScreen';

type Params = { [HOME_VORNA_BENEFITS_SCREEN.HOME_VORNA_BENEFITS_MAIN]: object | undefined };

const Stack = createNativeStackNavigator<Params>();

export const HomeVornaBenefitsNavigator = () => (
  <Stack.Navigator
    screenOptions={{ headerShown: false }}
    screenLayout={({ children }) => <PrivateRoute>{children}</PrivateRoute>}
  >
    <Stack.Screen
      name={HOME_VORNA_BENEFITS_SCREEN.HOME_VORNA_BENEFITS_MAIN}
      component={HomeVornaBenefitsScreen}
    />
  </Stack.Navigator>
);
