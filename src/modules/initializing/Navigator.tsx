/*
 * Puts the start screen into a native stack of its own, where the screen's options come on top of
 * the shared ones and hide the header.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackOptions } from '@/flows/stack';
import type { InitializingParams } from '@/routes/initializing';
import { Initializing } from './screens/Initializing';

const Stack = createNativeStackNavigator<InitializingParams>();

export const InitializingNavigator = () => (
  <Stack.Navigator screenOptions={stackOptions}>
    <Stack.Screen
      name="initializing/index"
      component={Initializing}
      options={{ headerShown: false }}
    />
  </Stack.Navigator>
);
