/*
 * Mounts the terms screen in a real navigator and Apollo provider, with the network answered by
 * `answerOperations` and the warnings caught by a mock. One test walks through a failed consent,
 * then an accepted consent followed by a refused account. It checks the requests by their order
 * and number, so both a skipped step and a doubled one would show.
 */
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getClient } from '@/services/graphql';
import { SnackBarContext, useStatus } from '@/services/status';
import { answerOperations } from '../../../../test/gateway';
import { TermsPreviewSingUp } from './TermsPreviewSingUp';

const Stack = createNativeStackNavigator();
const addWarning = jest.fn();
const registerData = {
  name: 'Igor Batista',
  cpf: '27182818205',
  phoneNumber: '(11) 98765-1234',
  email: 'igor@exemplo.com.br',
};

/**
 * Keeps the other status functions and replaces only `addWarning`, so the test can read the
 * messages.
 */
const App = () => (
  <SnackBarContext value={{ ...useStatus(), addWarning }}>
    <ApolloProvider client={getClient()}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen
            name="terms"
            component={TermsPreviewSingUp}
            initialParams={{ registerData }}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </ApolloProvider>
  </SnackBarContext>
);

test('creates the account once both documents are accepted and the consent is recorded', async () => {
  // The answer function reads this variable at each request, so setting it to 200 later changes
  // the next consent answer without a new setup.
  let consentStatus = 500;
  const validation = { phoneNumber: ['taken'], email: ['taken'] };
  const sent = answerOperations(({ url }) =>
    url.endsWith('/consentreceipts')
      ? { status: consentStatus }
      : { errors: [{ message: 'refused', extensions: { category: 'validation', validation } }] },
  );
  const paths = () => sent.map(({ url }) => url.split('/').at(-1));
  const button = () => screen.getByRole('button', { name: 'CRIAR CONTA' });
  // Both presses happen before any answer can arrive, so the second one meets a run that is still
  // going.
  const pressTwice = () =>
    act(async () => {
      fireEvent.press(button());
      fireEvent.press(button());
    });

  render(<App />);
  fireEvent.press(screen.getByRole('checkbox', { name: /Política de privacidade/ }));
  expect(button()).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox', { name: /Termos de uso/ }));

  await pressTwice();
  // Two presses gave one consent request, and its status of 500 kept the account request from
  // being sent.
  expect(paths()).toEqual(['consentreceipts']);

  consentStatus = 200;
  await pressTwice();
  // The loader replaces the whole screen during the account creation, so the button's return marks
  // the end of that request.
  await screen.findByRole('button', { name: 'CRIAR CONTA' });
  expect(paths()).toEqual(['consentreceipts', 'consentreceipts', 'graphql']);
  // The e-mail comes first here although the answer lists the phone number first, so the order is
  // not that of the answer.
  expect(addWarning.mock.calls.map(([{ message }]) => message)).toEqual([
    'Email já está sendo usado!',
    'Este número de telefone já está sendo usado!',
  ]);
});
