import { useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useNavigation } from '@/services/navigation';
import { useProfileService } from '@/services/profile';
import { useSavedUsersEffects } from '@/services/saved-accounts';
import { SIGN_IN_FALLBACK, useAuthService } from '@/services/session';
import { useStatus } from '@/services/status';
import { removeItem } from '@/services/storage';
import {
  biometricMethod,
  credentialsRefused,
  type LoginMethod,
  loginBlocked,
  loginFailed,
  loginSucceeded,
} from './loginEvents';
import { forgetNamedAccount, noteNamedAccount } from './namedAccount';

type SignInRequest = { user: string; password: string; isBiometry?: boolean };

/** How long the profile may take after a successful sign-in. The request for it starts after two seconds. */
const PROFILE_LIMIT = 5_000;

/** Signs in, and opens the next screen for each result of the sign-in. */
export function useSignIn() {
  const [{ data, error, loginErrorCode }, auth] = useAuthService();
  const [{ data: profileData }, { getProfileFromSSO }] = useProfileService();
  const { removeUser } = useSavedUsersEffects();
  const { navigate, reset } = useNavigation();
  const { addError, removeErrors } = useStatus();

  const [isBusy, setIsBusy] = useState(false);
  const [isWarningVisible, setIsWarningVisible] = useState(false);
  /** Whether the sign-in has succeeded and the profile is being loaded. */
  const [isReadingProfile, setIsReadingProfile] = useState(false);
  /** Each new number gives a new, empty form. */
  const [formGeneration, setFormGeneration] = useState(0);
  const request = useRef<{ user: string; method: LoginMethod; triedAt: number }>(undefined);
  const previousAttempts = useRef('0');

  const handleSignIn = useCallback(
    async ({ user, password, isBiometry = false }: SignInRequest) => {
      if (request.current) return;
      request.current = {
        user,
        method: password ? 'password' : biometricMethod,
        triedAt: Date.now(),
      };
      Keyboard.dismiss();
      removeErrors();
      setIsBusy(true);
      if (password) noteNamedAccount();
      // An earlier success that no screen has used would hide the next success.
      auth.resetSuccess();
      // The check of the face is due again after each sign-in.
      await removeItem('alredyDoInterceptorLiveness').catch(() => undefined);
      auth.signIn(user, password, true, isBiometry);
    },
    [auth, removeErrors],
  );

  const finishRequest = useCallback(() => {
    const finished = request.current;
    request.current = undefined;
    setIsBusy(false);
    return finished;
  }, []);

  useOutcome(data.unconfirmedUser, ({ email }) => {
    finishRequest();
    auth.resetUnconfirmedUser();
    // The password was right, so the login no longer calls an earlier one wrong.
    auth.setLoginErrorCode(null);
    navigate('onboarding/email-unconfirmed', { email });
  });

  useOutcome(loginErrorCode, ({ attempt }) => {
    const refused = finishRequest();
    previousAttempts.current = attempt;
    loginFailed();
    if (attempt === '2') setIsWarningVisible(true);
    if (attempt !== '3') return;
    loginBlocked();
    if (refused) navigate('onboarding/password-blocked', { document: refused.user });
    auth.setLoginErrorCode(null);
  });

  useOutcome(error, (text) => {
    finishRequest();
    credentialsRefused(loginErrorCode?.attempt, text);
  });

  useOutcome(data.authenticationSuccess, () => {
    if (!request.current) return;
    const { method, triedAt } = request.current;
    auth.resetSuccess();
    forgetNamedAccount();
    loginSucceeded(method, previousAttempts.current, triedAt);
    setIsReadingProfile(true);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: loads the profile once for each success
  useEffect(() => {
    if (!isReadingProfile) return;
    const reading = getProfileFromSSO();
    const timer = setTimeout(() => {
      setIsReadingProfile(false);
      finishRequest();
      addError({ message: SIGN_IN_FALLBACK });
    }, PROFILE_LIMIT);
    return () => {
      clearTimeout(timer);
      reading.then((callOff) => callOff());
    };
  }, [isReadingProfile]);

  useOutcome(isReadingProfile && profileData.profile, ({ id }) => {
    if (id) removeUser(id, true).catch(() => undefined);
    setIsReadingProfile(false);
    finishRequest();
    setFormGeneration((generation) => generation + 1);
    reset({ index: 0, routes: [{ name: 'initializing' }] });
  });

  return {
    handleSignIn,
    isBusy,
    formGeneration,
    isWarningVisible,
    hideWarning: () => setIsWarningVisible(false),
  };
}

/** Calls `act` with each new value, and with a value that is already there when the screen opens. */
function useOutcome<Value extends object | string | true>(
  value: Value | false | null | undefined,
  act: (value: Value) => void,
) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only for a new value
  useEffect(() => {
    if (value) act(value);
  }, [value]);
}
