/*
 * Mounts the session provider around the app-state, beneficiary and profile providers, and checks
 * what a start, a sign-in, a sign-out and a change of profile leave in their state and in the
 * store. The gateway and the device are simulated, and the tests share one client, one store and
 * one list of device reports. `startApp` comes back only after the start-up check. That check
 * removes a stored session token, so a test that needs an open session has to write the token
 * afterwards, as `startAsAna` does.
 */
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { keyValueStore } from '@/platform/key-value-store';
import { pushMessaging } from '@/platform/push-messaging';
import { secureStore } from '@/platform/secure-store';
import { simulatedDevice } from '@/platform/simulated-device';
import { setBenefitsUser } from '@/services/analytics';
import { AppStateProvider, useAppState } from '@/services/app-state';
import { BeneficiaryContextProvider, useBeneficiaryService } from '@/services/beneficiary';
import { isBiometrySwitchedOn, switchBiometry } from '@/services/biometrics';
import { getClient } from '@/services/graphql';
import { leaveSession, logout } from '@/services/leave-session';
import { ProfileContextProvider, useProfileService } from '@/services/profile';
import { loadMessagingToken } from '@/services/push/messagingToken';
import { AuthenticationContextProvider, useAuthService } from '@/services/session';
import { recordSession } from '@/services/session-recording';
import { SnackBarContext, type Status, useStatus } from '@/services/status';
import { getItem, setItem } from '@/services/storage';
import { answerOperations } from '../../../test/gateway';
import { MUTATION_CREATE_TOKEN } from './documents';

const fallback = 'Não foi possível realizar o login. Verifique seus dados e tente novamente.';
const client = getClient();
const addApiError = jest.fn();

/**
 * Keeps the real status service except for `addApiError`, which is a mock so that the tests can
 * count the messages shown. The status and Apollo providers have to be outside, because the
 * authentication provider reads both.
 */
const Providers = ({ children }: PropsWithChildren) => {
  const status: Status = { ...useStatus(), addApiError };
  return (
    <SnackBarContext value={status}>
      <ApolloProvider client={client}>
        <AuthenticationContextProvider>
          <AppStateProvider>
            <BeneficiaryContextProvider>
              <ProfileContextProvider>{children}</ProfileContextProvider>
            </BeneficiaryContextProvider>
          </AppStateProvider>
        </AuthenticationContextProvider>
      </ApolloProvider>
    </SnackBarContext>
  );
};

/**
 * Reads the four services in one hook, so `current` shows the state of all of them after the
 * latest render.
 */
async function startApp() {
  const { result } = renderHook(
    () => ({
      auth: useAuthService(),
      app: useAppState(),
      beneficiary: useBeneficiaryService(),
      profile: useProfileService(),
    }),
    { wrapper: Providers },
  );
  // Without this wait, the clearing of the store at the start could still be running and remove
  // what a test writes next.
  await waitFor(() => expect(result.current.auth[0].loading).toBe(false));
  return result;
}

/**
 * Returns the list of sent operations. `null` as the access token gives an answer without a
 * session, and `null` as the refresh token gives a session that can't be renewed by one.
 */
const answerTokens = (access_token: string | null, refresh_token: string | null = 'refresh') =>
  answerOperations(() => ({
    data: { SSO_OAUTH_createToken: { access_token, refresh_token } },
  }));

beforeEach(() => {
  localStorage.clear();
  simulatedDevice.reports.length = 0;
  addApiError.mockClear();
});
// Undoes the spies, so a store that fails in one test works again in the next.
afterEach(() => jest.restoreAllMocks());

test('a cold start removes the last session before it reads the session', async () => {
  await setItem('token', 'left over');
  const app = await startApp();
  expect(app.current.auth[0].data).toMatchObject({
    initialRouteName: 'onboarding',
    initialState: {
      index: 0,
      routes: [{ name: 'onboarding', params: { screen: 'onboarding/welcome' } }],
    },
  });
  expect(await getItem('token')).toBeNull();
});

test('a cold start opens no session even if the store cannot be emptied', async () => {
  // The middle part is the base64 of `{}`, so this has the form of a token with empty claims and
  // isn't just unreadable text.
  await setItem('token', `.${btoa('{}')}.`);
  // Only the first call fails. The provider then falls back to removing the token alone, before it
  // checks the session.
  jest.spyOn(keyValueStore, 'removeItems').mockRejectedValueOnce(new Error('full'));
  const app = await startApp();
  expect(app.current.auth[0].data.initialRouteName).toBe('onboarding');
  expect(await getItem('token')).toBeNull();
});

test('a sign-in by password stores the session and reports no secrets', async () => {
  const sent = answerTokens('access-secret', 'refresh-secret');
  const app = await startApp();
  act(() => app.current.auth[1].signIn('ana@example.com', 'password-secret'));
  // `signIn` sets this before it sends the request, so no wait is needed here.
  expect(app.current.auth[0].signInLoading).toBe(true);
  await waitFor(() => expect(app.current.auth[0].data.authenticationSuccess).toBe(true));

  expect(sent[0]?.variables).toEqual({
    input: { username: 'ana@example.com', password: 'password-secret' },
  });
  expect(app.current.auth[0]).toMatchObject({ signInLoading: false, error: undefined });
  expect(await getItem('token')).toBe('access-secret');
  expect(await getItem('refreshToken')).toBe('refresh-secret');
  expect(await getItem('viewBiometricLogin')).toBe('true');
  expect(await getItem('user.terms-vorna-v2')).toBe('true');
  // An empty list would pass the next check without proving anything.
  expect(simulatedDevice.reports.length).toBeGreaterThan(0);
  // The password and both tokens contain the word `secret`, so one search through the reports
  // covers all three.
  expect(JSON.stringify(simulatedDevice.reports)).not.toContain('secret');
});

test('a sign-in fails with a message if its token is missing or cannot be stored', async () => {
  const app = await startApp();
  // Can run twice in one test, because `signIn` clears the last error first and the two expected
  // messages differ.
  const signInFails = async (message: string) => {
    await act(async () => app.current.auth[1].signIn('ana@example.com', '123'));
    await waitFor(() => expect(app.current.auth[0].error).toBe(message));
    expect(app.current.auth[0].data.authenticationSuccess).toBe(false);
    expect(addApiError).toHaveBeenLastCalledWith({ message });
  };

  answerTokens(null);
  await signInFails(fallback);
  answerTokens('access');
  // Fails while the access token is being stored. By then `keepTokens` has set
  // `viewBiometricLogin` to `false`, and it gives up before it writes the refresh token or turns
  // the offer on again.
  jest.spyOn(secureStore, 'setItem').mockRejectedValueOnce(new Error('keychain is locked'));
  await signInFails(
    'Não foi possível salvar seu acesso no celular. Libere espaço e tente novamente.',
  );
  // One message for each failed sign-in: the missing token and the token that wasn't stored.
  expect(addApiError).toHaveBeenCalledTimes(2);
  // The stored refresh token may be another person's, so the login offers no biometrics.
  expect(await getItem('viewBiometricLogin')).toBe('false');
});

test('a sign-in without a refresh token removes the refresh token of the last person', async () => {
  await setItem('refreshToken', 'of the last person');
  answerTokens('access', null);
  const app = await startApp();
  act(() => app.current.auth[1].signIn('ana@example.com', '123'));
  await waitFor(() => expect(app.current.auth[0].data.authenticationSuccess).toBe(true));
  expect(await getItem('refreshToken')).toBeNull();
});

test('a biometric sign-in sends no request', async () => {
  const sent = answerTokens('access');
  const app = await startApp();
  // The fourth argument chooses biometrics. That branch returns before it uses the name and the
  // password, so both can be empty.
  act(() => app.current.auth[1].signIn('', '', true, true));
  expect(app.current.auth[0].data.authenticationSuccess).toBe(true);
  expect(sent).toEqual([]);
});

// The providers stay mounted when a session ends, so their state has to be emptied as well as the
// store. `startAsAna` fills them with one person's data, and `expectNobody` checks that nothing of
// it is left.
describe('a second person on the same phone', () => {
  const ana = { id: 'ana', person: { name: 'Ana' } };

  async function startAsAna() {
    const app = await startApp();
    await setItem('token', 'of ana');
    await setItem('sso_profile_data', JSON.stringify({ id: 'ana' }));
    await act(async () => {
      await app.current.profile[1].initializeProfileData();
      app.current.beneficiary[1].saveBeneficiaryData(ana);
      app.current.beneficiary[1].saveCompanyData({ id: 'company' });
      app.current.app.saveCompanyFeatureToggle({ ShowBalance: { name: 'ShowBalance' } });
    });
    // Proves that the data was really there. Otherwise `expectNobody` could pass on state that was
    // never filled.
    expect(app.current.profile[0].data.profile).toEqual({ id: 'ana' });
    expect(app.current.beneficiary[0].beneficiary).toEqual(ana);
    return app;
  }

  function expectNobody(app: Awaited<ReturnType<typeof startApp>>) {
    expect(app.current.profile[0].data.profile).toBeUndefined();
    expect(app.current.beneficiary[0]).toMatchObject({ beneficiary: {}, company: {} });
    // `toMatchObject` allows extra properties, so a filled beneficiary would match `{}` above.
    // `toEqual` accepts only an empty one.
    expect(app.current.beneficiary[0].beneficiary).toEqual({});
    expect(app.current.app.companyFeatureToggle).toEqual({});
  }

  test('a sign-out removes the first person, also without a connection', async () => {
    const app = await startAsAna();
    await setItem('refreshToken', 'of ana');
    // Sets a user and starts the recorder, so that the sign-out has something to undo in the
    // reports checked at the end.
    setBenefitsUser({ id: 'ana', name: 'Ana' });
    recordSession({ parameters: [{ name: 'HabilitaClarityApp', value: 'true' }] });
    const deleteToken = jest.spyOn(pushMessaging, 'deleteToken');
    // Stands for the missing connection. The sign-out has to finish although this deletion fails.
    deleteToken.mockRejectedValueOnce(new Error('offline'));

    // A late answer is neither stored nor used.
    const answer = { SSO_OAUTH_createToken: { access_token: 'late', refresh_token: 'late' } };
    let arrive = () => {};
    const sent = answerOperations(
      () =>
        new Promise((resolve) => {
          arrive = () => resolve({ data: answer });
        }),
    );
    // If the answer were accepted, this would write to the store after the sign-out. The result
    // `given up` and the missing cache entry together show that it wasn't.
    const late = client.mutate({ mutation: MUTATION_CREATE_TOKEN }).then(
      () => setItem('cache-late-answer', 'of ana'),
      () => 'given up',
    );
    // The request has to be on its way before the sign-out, or there would be no late answer to
    // test.
    await waitFor(() => expect(sent).toHaveLength(1));

    await act(() => logout(() => undefined));
    arrive();
    expect(await late).toBe('given up');

    expectNobody(app);
    // The messaging token that couldn't be deleted is deleted before the next person gets a new token.
    expect(deleteToken).toHaveBeenCalledTimes(1);
    // The first call repeats the failed deletion, which now succeeds. The second call has nothing
    // left to delete, so the total is 1 + 1 = 2.
    await loadMessagingToken();
    await loadMessagingToken();
    expect(deleteToken).toHaveBeenCalledTimes(2);
    expect(await getItem('token')).toBeNull();
    // The refresh token outlives the sign-out. The next sign-in by password replaces or removes
    // it.
    expect(await getItem('refreshToken')).toBe('of ana');
    expect(await getItem('sso_profile_data')).toBeNull();
    expect(await getItem('cache-late-answer')).toBeNull();
    expect(await getItem('@viewedOnboarding')).toBe('true');
    expect(simulatedDevice.reports).toEqual(
      expect.arrayContaining([
        expect.objectContaining({ kind: 'user-id', userId: null }),
        expect.objectContaining({ kind: 'recorder', action: 'pause' }),
      ]),
    );
  });

  test('choosing another profile removes the data of the first profile', async () => {
    const app = await startAsAna();
    const profiles = [{ id: 'holder' }, { id: 'dependent' }];
    answerOperations(() => ({ data: { Beneficiary_profilesByIdentity: profiles } }));
    // The functions are taken once, before any profile is loaded. The later call still has to find
    // the profiles that have arrived since.
    const [, { getBeneficiary, saveSelectedBeneficiaryProfile }] = app.current.beneficiary;
    await act(async () => {
      await getBeneficiary();
      await saveSelectedBeneficiaryProfile(0);
    });
    recordSession({ parameters: [{ name: 'HabilitaClarityApp', value: 'true' }] });
    await setItem('refundBindedToken', 'of the holder');
    await setItem('cache-refunds', 'of the holder');

    // The argument is a position in the list: 1 chooses `dependent`, and is stored as
    // `{"index":1}`.
    await act(() => saveSelectedBeneficiaryProfile(1));
    expectNobody(app);
    expect(app.current.beneficiary[0].data).toEqual({
      currentBeneficiary: profiles[1],
      beneficiaryProfiles: profiles,
    });
    // The person stays signed in, so the token and the stored profile remain. The refund token and
    // the cached refunds belong to the first profile and have to go.
    expect(await getItem('token')).toBe('of ana');
    expect(await getItem('sso_profile_data')).toBe('{"id":"ana"}');
    expect(await getItem('selected_profile')).toBe('{"index":1}');
    expect(await getItem('refundBindedToken')).toBeNull();
    expect(await getItem('cache-refunds')).toBeNull();
    const recorder = simulatedDevice.reports.filter(({ kind }) => kind === 'recorder');
    // The recorder was started earlier in this test, so only its last report tells whether it is
    // paused now.
    expect(recorder.at(-1)).toMatchObject({ action: 'pause' });
  });

  test('the session ends even if the store cannot be emptied', async () => {
    const app = await startAsAna();
    // Every call fails here, not just the first, so the token has to be removed in another way
    // than by emptying the store.
    jest.spyOn(keyValueStore, 'removeItems').mockRejectedValue(new Error('full'));
    await act(leaveSession);
    expect(await getItem('token')).toBeNull();
    expectNobody(app);
  });

  test('biometrics open only the account of the person who has switched them on', async () => {
    // Names the person in the `sub` claim, the middle part of the token, so that the tokens of two
    // people can be told apart.
    const tokenOf = (sub: string) => `x.${btoa(JSON.stringify({ sub }))}.x`;
    const app = await startApp();
    const signIn = async (sub: string) => {
      answerTokens(tokenOf(sub), `refresh ${sub}`);
      act(() => app.current.auth[1].signIn(sub, '123'));
      await waitFor(async () => expect(await getItem('token')).toBe(tokenOf(sub)));
      // `keepTokens` stores the token before it writes `viewBiometricLogin` and the count. Waiting
      // only for the token would let the test read those too early.
      await waitFor(() => expect(app.current.auth[0].data.authenticationSuccess).toBe(true));
    };

    await signIn('ana');
    await switchBiometry(true);
    expect(await isBiometrySwitchedOn()).toBe(true);
    await act(leaveSession);
    await signIn('bruno');
    expect(await isBiometrySwitchedOn()).toBe(false);
    await act(leaveSession);
    // Bruno's sign-in turned the offer off, because Ana is the one who switched biometrics on.
    // Leaving the session doesn't bring it back, but Ana's next sign-in does.
    expect(await getItem('viewBiometricLogin')).toBe('false');

    await signIn('ana');
    expect(await getItem('viewBiometricLogin')).toBe('true');
    expect(await isBiometrySwitchedOn()).toBe(true);
    // Ana, Bruno and Ana again make three sign-ins. The count isn't reset when a session ends.
    expect(await getItem('loginWithPassword')).toBe('3');

    await signIn('bruno');
    // Bruno's sign-in alone doesn't give him biometrics. Switching them on himself does, even
    // though Ana had them before.
    await switchBiometry(true);
    expect(await getItem('viewBiometricLogin')).toBe('true');
  });

  test('a new sign-in removes the first person', async () => {
    const app = await startAsAna();
    answerTokens('of bruno');
    // Nobody has signed out here. `keepTokens` resets the session itself once the new access token
    // has arrived, and that has to empty the providers.
    act(() => app.current.auth[1].signIn('bruno@example.com', '123'));
    await waitFor(() => expect(app.current.auth[0].data.authenticationSuccess).toBe(true));
    expectNobody(app);
  });
});
