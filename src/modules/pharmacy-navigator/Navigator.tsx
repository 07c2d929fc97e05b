import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PrivateRoute } from '@/flows/route-guard';
import { stackOptions } from '@/flows/stack';
import { PHARMACY_LIST_SCREEN, type PharmacyListParams } from '@/routes/pharmacy-navigator';
import { PharmacyListScreen } from './PharmacyListScreen';

const Stack = createNativeStackNavigator<PharmacyListParams>();

/** The stores with the best prices, which the home shows some of. */
export const PharmacyNavigator = () => (
  <Stack.Navigator
    screenOptions={{ ...stackOptions, headerShown: false }}
    screenLayout={({ children }) => <PrivateRoute>{children}</PrivateRoute>}
  >
    <Stack.Screen name={PHARMACY_LIST_SCREEN.PHARMACY_LIST} component={PharmacyListScreen} />
  </Stack.Navigator>
);
