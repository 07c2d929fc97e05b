import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PrivateRoute } from '@/flows/route-guard';
import { stackOptions } from '@/flows/stack';
import { EXTRACT_SCREEN, type ExtractParams } from '@/routes/extract';
import { ExtractDetail } from './screens/ExtractDetail';

const Stack = createNativeStackNavigator<ExtractParams>();

/** One purchase of the pharmacy benefit. */
export const ExtractNavigator = () => (
  <Stack.Navigator
    screenOptions={{ ...stackOptions, headerShown: false }}
    screenLayout={({ children }) => <PrivateRoute>{children}</PrivateRoute>}
  >
    <Stack.Screen name={EXTRACT_SCREEN.DETAIL} component={ExtractDetail} />
  </Stack.Navigator>
);
