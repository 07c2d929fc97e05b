import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PrivateRoute } from '@/flows/route-guard';
import { VORNA_BENEFITS_V2_SCREEN, type VornaBenefitsV2Params } from '@/routes/vorna-benefits-v2';
import { VornaBenefitsV2Main } from './screens/VornaBenefitsV2Main';

const Stack = createNativeStackNavigator<VornaBenefitsV2Params>();

/** The home's benefits tab as a screen of its own. */
export const VornaBenefitsV2Navigator = () => (
  <Stack.Navigator
    screenOptions={{ headerShown: false }}
    screenLayout={({ children }) => <PrivateRoute>{children}</PrivateRoute>}
  >
    <Stack.Screen name={VORNA_BENEFITS_V2_SCREEN.MAIN} component={VornaBenefitsV2Main} />
  </Stack.Navigator>
);
