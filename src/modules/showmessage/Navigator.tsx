/*
 * A stack with one screen, which shows an error message under a fixed title. The route takes no
 * parameters, because the screen reads the message from the app state.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackOptions } from '@/flows/stack';
import { ShowMessageComponent } from './screens/ShowMessageComponent';

const Stack = createNativeStackNavigator<{ showmessage: undefined }>();

export const ShowMessageNavigator = () => (
  <Stack.Navigator screenOptions={stackOptions}>
    <Stack.Screen
      name="showmessage"
      component={ShowMessageComponent}
      options={{ headerTitle: 'Ooops, Ocorreu um erro' }}
    />
  </Stack.Navigator>
);
