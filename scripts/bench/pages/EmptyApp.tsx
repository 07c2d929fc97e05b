/*
 * Mounts a single screen inside the Paper, safe area, Apollo and navigation providers. The
 * components use `Stack` and `client`, which are created further down; this works because
 * rendering starts only when `openEmptyApp` is called, after the whole module has run.
 */
import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { PaperProvider } from 'react-native-paper';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Circle, Svg } from 'react-native-svg';

/** An app that only starts the libraries and shows one screen. Shows how long the libraries alone take. */
export const openEmptyApp = () => registerRootComponent(EmptyApp);

const EmptyApp = () => (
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
);

/**
 * The benchmark takes the page as ready once a visible `h1` or `[role=heading]` exists, so the
 * heading role has to stay.
 */
const EmptyScreen = () => (
  <>
    <Text role="heading">Empty</Text>
    <Svg width={24} height={24}>
      <Circle cx={12} cy={12} r={12} />
    </Svg>
  </>
);

const Stack = createNativeStackNavigator();
/**
 * No component here runs a query, so the client is created but requests nothing.
 */
const client = new ApolloClient({
  cache: new InMemoryCache(),
  link: new HttpLink({ uri: '/' }),
  defaultOptions: { watchQuery: { errorPolicy: 'all' } },
});
