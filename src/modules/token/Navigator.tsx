import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PrivateRoute } from '@/flows/route-guard';
import { stackOptions } from '@/flows/stack';
import { TOKEN_SCREEN, type TokenParams } from '@/routes/token';
import { Token } from './Token';

const Stack = createNativeStackNavigator<TokenParams>();

/** The purchase code. */
export const TokenNavigator = () => (
  <Stack.Navigator
    screenOptions={{ ...stackOptions, headerShown: false }}
    screenLayout={({ children }) => <PrivateRoute>{children}</PrivateRoute>}
  >
    <Stack.Screen name={TOKEN_SCREEN.TOKEN} component={Token} />
  </Stack.Navigator>
);
