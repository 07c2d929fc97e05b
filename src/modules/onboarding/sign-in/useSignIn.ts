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

type SignInRequest = { user: string; password: string; isBiometry?: boolean };

/** From the success on: the profile is read after two seconds. */
const PROFILE_LIMIT = 5_000;

/** Signs in, and leads on from each outcome that the authentication service reports. */
export function useSignIn() {
  const [{ data, error, loginErrorCode }, auth] = useAuthService();
  const [{ data: profileData }, { getProfileFromSSO }] = useProfileService();
  const { removeUser } = useSavedUsersEffects();
  const { navigate, reset } = useNavigation();
  const { addError, removeErrors } = useStatus();

  const [isBusy, setIsBusy] = useState(false);
  const [isWarningVisible, setIsWarningVisible] = useState(false);
  /** The request has succeeded; now the profile is read. */
  const [isReadingProfile, setIsReadingProfile] = useState(false);
  /** A new number makes a new, empty form. */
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
      // One that nobody waited for would hide the one to come.
      auth.resetSuccess();
      // The facial check asks again after each sign-in.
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
    loginSucceeded(method, previousAttempts.current, triedAt);
    setIsReadingProfile(true);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: one reading for each success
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

/** Acts on each new value, and on one that is there when the screen opens. */
function useOutcome<Value extends object | string | true>(
  value: Value | false | null | undefined,
  act: (value: Value) => void,
) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the value alone is news
  useEffect(() => {
    if (value) act(value);
  }, [value]);
}
