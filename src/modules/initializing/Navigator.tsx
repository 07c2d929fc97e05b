import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackOptions } from '@/flows/stack';
import type { InAppStates } from '@/modules/routes';
import { useRoute } from '@/navigation';
import { INITIALIZING_SCREEN } from './routes';
import { Initializing } from './screens/Initializing';

type Params = { [INITIALIZING_SCREEN.INDEX]: Partial<InAppStates> | undefined };

const Stack = createNativeStackNavigator<Params>();

export const InitializingNavigator = () => {
  const { params } = useRoute<InAppStates>();
  return (
    <Stack.Navigator screenOptions={stackOptions}>
      <Stack.Screen
        name={INITIALIZING_SCREEN.INDEX}
        component={Initializing}
        options={{ headerShown: false }}
        initialParams={{
          initialInAppState: params?.initialInAppState,
          initialInAppStateVorna: params?.initialInAppStateVorna,
        }}
      />
    </Stack.Navigator>
  );
};
