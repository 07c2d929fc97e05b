import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { getClient } from '@/services/graphql';
import { useRoute } from '@/services/navigation';
import { SnackBarContext, type Status, useStatus } from '@/services/status';

/**
 * Opens a screen that uses the hook. The returned function gives the hook's latest result. If the hook
 * opens one of `nextScreens`, that screen shows its name and parameters.
 */
export function openHook<Offer>(useHook: () => Offer, ...nextScreens: string[]): () => Offer {
  addError.mockClear();
  const offers: Offer[] = [];
  // biome-ignore lint/correctness/noComponentHookFactories: each test creates this component only once
  const Start = () => {
    offers[0] = useHook();
    return <Text>start</Text>;
  };
  render(
    <Stack.Navigator>
      <Stack.Screen name="start" component={Start} />
      {nextScreens.map((name) => (
        <Stack.Screen key={name} name={name} component={Next} />
      ))}
    </Stack.Navigator>,
    { wrapper: Providers },
  );
  return () => {
    const [offer] = offers;
    if (offer === undefined) throw new Error('The hook was never called');
    return offer;
  };
}

/** The error messages that the user has seen since the hook was opened. */
export const messages = () => addError.mock.calls.map(([{ message }]) => message);

const addError = jest.fn();
const client = getClient();
const Stack = createNativeStackNavigator();

const Providers = ({ children }: PropsWithChildren) => (
  <SnackBarContext value={{ ...useStatus(), addError, addApiError: addError } satisfies Status}>
    <ApolloProvider client={client}>
      <NavigationContainer>{children}</NavigationContainer>
    </ApolloProvider>
  </SnackBarContext>
);

const Next = () => {
  const { name, params } = useRoute();
  return <Text>{`${name} ${JSON.stringify(params)}`}</Text>;
};
