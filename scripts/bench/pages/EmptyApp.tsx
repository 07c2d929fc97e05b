import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { PaperProvider } from 'react-native-paper';
import { SafeAreaProvider } from 'react-native-safe-area-context';

/** What any app on these libraries costs: their set-up and one screen with nothing to do. */
export const EmptyApp = () => (
  <GestureHandlerRootView>
    <PaperProvider>
      <SafeAreaProvider>
        <ApolloProvider client={client}>
          <NavigationContainer>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="empty" component={EmptyScreen} />
            </Stack.Navigator>
          </NavigationContainer>
        </ApolloProvider>
      </SafeAreaProvider>
    </PaperProvider>
  </GestureHandlerRootView>
);

const EmptyScreen = () => <Text role="heading">Empty</Text>;

const Stack = createNativeStackNavigator();
const client = new ApolloClient({
  cache: new InMemoryCache(),
  link: new HttpLink({ uri: '/' }),
  defaultOptions: { watchQuery: { errorPolicy: 'all' } },
});
