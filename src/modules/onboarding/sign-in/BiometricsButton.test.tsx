/*
 * Drives the button through the app's Apollo client and storage, with a simulated device in place
 * of the phone's sensor and `answerOperations` in place of the gateway. Each test starts from a
 * stored refresh token and switched-on biometrics, then checks which tokens end up in storage and
 * whether `handleSignIn` ran. Between them the tests cover a stored renewal, a failed one, and a
 * session or screen that changes while the flow is under way.
 */
import { ApolloProvider } from '@apollo/client/react';
import {
  fireEvent,
  render,
  screen,
  waitFor,
  waitForElementToBeRemoved,
} from '@testing-library/react-native';
import { biometrics } from '@/platform/biometrics';
import { secureStore } from '@/platform/secure-store';
import { simulatedDevice } from '@/platform/simulated-device';
import { getClient } from '@/services/graphql';
import { leaveSession } from '@/services/leave-session';
import { getItem, setItem } from '@/services/storage';
import { answerOperations } from '../../../../test/gateway';
import { turns } from '../../../../test/turns';
import { BiometricsButton } from './BiometricsButton';

const client = getClient();
const handleSignIn = jest.fn(async () => undefined);

/**
 * `startsByItself` is true unless a test passes false; those tests press the button themselves, so
 * they control when the flow begins.
 */
const open = (startsByItself = true) =>
  render(
    <ApolloProvider client={client}>
      <BiometricsButton
        handleSignIn={handleSignIn}
        startsByItself={startsByItself}
        load={false}
        onRenewing={jest.fn()}
      />
    </ApolloProvider>,
  );

beforeEach(async () => {
  localStorage.clear();
  await setItem('refreshToken', 'old');
  await setItem('biometryActive', 'true');
  handleSignIn.mockClear();
  simulatedDevice.change({ biometrics: 'pass' });
  // The expectation inside the answer checks that the mutation carries the stored refresh token. A
  // test that needs another answer calls `answerOperations` again.
  answerOperations(({ variables }) => {
    expect(variables).toEqual({ input: { refresh_token: 'old' } });
    return {
      data: { SSO_OAUTH_refreshToken: { access_token: 'new token', refresh_token: 'new' } },
    };
  });
});
afterEach(() => jest.restoreAllMocks());

test('signs in only when the renewed session is stored', async () => {
  const stored: (string | null)[] = [];
  // Reads the storage at the moment of the call, so the test proves the order: both tokens must be
  // written before `handleSignIn` runs.
  handleSignIn.mockImplementation(async () => {
    stored.push(await getItem('token'), await getItem('refreshToken'));
  });
  open();
  await waitFor(() => expect(stored).toEqual(['new token', 'new']));
});

test('asks for the password when the renewed session cannot be stored', async () => {
  jest.spyOn(secureStore, 'setItem').mockRejectedValue(new Error('The store is full'));
  open();
  await waitForElementToBeRemoved(() => screen.queryByText('Entrar com a biometria'));
  // The flag must reach storage although the secure store rejects writes, so it may not depend on
  // that store.
  await waitFor(async () => expect(await getItem('viewBiometricLogin')).toBe('false'));
  expect(handleSignIn).not.toHaveBeenCalled();
});

test('does not open the session of another person who has signed in since it was shown', async () => {
  const sent = answerOperations(() => ({}));
  open(false);
  // Set after rendering, so the button is already on screen. The check at the start of
  // `renewSession` then has to stop the flow before any request.
  await setItem('viewBiometricLogin', 'false');
  fireEvent.press(screen.getByText('Entrar com a biometria'));
  await waitForElementToBeRemoved(() => screen.queryByText('Entrar com a biometria'));
  expect(sent).toEqual([]);
  expect(handleSignIn).not.toHaveBeenCalled();
});

test('stores the renewed refresh token but does not sign in if the person leaves meanwhile', async () => {
  // Resolving this promise by hand keeps the answer back until the person has left.
  let arrive = () => {};
  const sent = answerOperations(async () => {
    await new Promise<void>((resolve) => {
      arrive = resolve;
    });
    return {
      data: { SSO_OAUTH_refreshToken: { access_token: 'new token', refresh_token: 'new' } },
    };
  });
  const { unmount } = open();
  // Unmounting before the request is out would end the flow earlier, and the late answer would
  // never be tested.
  await waitFor(() => expect(sent).toHaveLength(1));
  unmount();
  // A sign-out or another sign-in ends all other requests.
  await leaveSession();
  arrive();
  await waitFor(async () => expect(await getItem('refreshToken')).toBe('new'));
  // The unmounted screen skips `storeToken`, so only the refresh token is new.
  expect(await getItem('token')).toBeNull();
  expect(handleSignIn).not.toHaveBeenCalled();
});

test('does not start by itself after a sign-out', async () => {
  const confirm = jest.spyOn(biometrics, 'confirm');
  open(false);
  // Lets pending work run first; otherwise the check could pass before a late start.
  await turns();
  expect(confirm).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Entrar com a biometria'));
  await waitFor(() => expect(handleSignIn).toHaveBeenCalled());
});
