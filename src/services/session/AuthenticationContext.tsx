import { useApolloClient } from '@apollo/client/react';
import {
  createContext,
  type PropsWithChildren,
  use,
  useCallback,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { splashScreen } from '@/platform/splash-screen';
import { logEvent, logMessage } from '@/services/analytics';
import { mayOpenByBiometrics } from '@/services/biometrics/consent';
import { storeToken } from '@/services/identity-provider';
import { resetSession, useSessionReset } from '@/services/session-reset';
import { useStatus } from '@/services/status';
import { clear, getItem, removeItem, setItem, TERMS_STORAGE_KEYS } from '@/services/storage';
import { MUTATION_CREATE_TOKEN } from './documents';
import { type LoginErrorCode, SIGN_IN_FALLBACK, signInFailureOf } from './signInFailure';
import { signInTarget } from './signInTarget';
import { checkSession, type InitialAuthState } from './startUpCheck';

type AuthState = {
  data: {
    initialState?: InitialAuthState;
    initialRouteName: string;
    /** Whether a sign-in has succeeded, and no screen has handled it yet. */
    authenticationSuccess: boolean;
    /** Set if the last sign-in has failed because this e-mail address isn't confirmed. */
    unconfirmedUser?: { email: string };
  };
  loginErrorCode?: LoginErrorCode | null;
  /** Whether the start-up check is still running. */
  loading: boolean;
  signInLoading: boolean;
  error?: string;
  /** Whether a service or the connection has failed, so that the password wasn't checked. */
  isUnjudged?: boolean;
};

type AuthActions = {
  signIn: (
    username: string,
    password: string,
    showApiError?: boolean,
    isBiometry?: boolean,
  ) => void;
  openSSOInTarget: (target: string) => Promise<void>;
  resetSuccess: () => void;
  cleanErro: () => void;
  setLoginErrorCode: (code?: LoginErrorCode | null) => void;
  /** Called by the screen that has handled the unconfirmed address. */
  resetUnconfirmedUser: () => void;
};

export const useAuthService = () => use(AuthenticationContext);

export function AuthenticationContextProvider({ children }: PropsWithChildren) {
  const [state, setState] = useState(startingState);
  const client = useApolloClient();
  const status = useStatus();
  const currentAttempt = useRef<object>(undefined);

  // Ends a running sign-in, and forgets the result of the last one. Keeps only the number of wrong
  // passwords, because the next wrong password may block the account.
  useSessionReset(
    useCallback(() => {
      currentAttempt.current = undefined;
      setState((last) => ({
        ...last,
        signInLoading: false,
        error: undefined,
        data: { ...last.data, authenticationSuccess: false, unconfirmedUser: undefined },
      }));
    }, []),
  );

  useEffect(() => {
    splashScreen.hide();
    clear()
      // Without this, the app would open the last person's session if the store can't be emptied.
      .catch(() => removeItem('token'))
      .catch(() => undefined)
      .then(checkSession)
      .then(({ error, ...start }) =>
        setState((last) => ({
          ...last,
          data: { ...last.data, ...start },
          error: error ?? last.error,
          loading: false,
        })),
      );
  }, []);

  const actions: AuthActions = useMemo(() => {
    const change = (changes: Partial<AuthState>) => setState((last) => ({ ...last, ...changes }));
    const changeData = (changes: Partial<AuthState['data']>) =>
      setState((last) => ({ ...last, data: { ...last.data, ...changes } }));

    const fail = (message: string, showApiError: boolean) => {
      change({ error: message });
      if (showApiError) status.addApiError({ message });
    };

    const refuse = (failure: unknown, showApiError: boolean) => {
      const { error, loginErrorCode, unconfirmedUser, isShown, isUnjudged, log } =
        signInFailureOf(failure);
      change({ signInLoading: false, isUnjudged, ...(loginErrorCode && { loginErrorCode }) });
      if (unconfirmedUser) changeData({ unconfirmedUser });
      if (log) logMessage(log);
      if (error !== undefined) fail(error, isShown === true && showApiError);
    };

    const signInByPassword = async (input: Credentials, showApiError: boolean) => {
      const attempt = {};
      currentAttempt.current = attempt;
      const isOvertaken = () => currentAttempt.current !== attempt;
      try {
        const mutation = MUTATION_CREATE_TOKEN;
        const { data } = await client.mutate({ mutation, variables: { input } });
        if (isOvertaken()) return;
        change({ signInLoading: false, loginErrorCode: undefined });
        const outcome = await keepTokens(data?.SSO_OAUTH_createToken);
        if (outcome === 'kept') changeData({ authenticationSuccess: true });
        else {
          change({ isUnjudged: true });
          fail(outcome === 'not stored' ? NOT_STORED : SIGN_IN_FALLBACK, showApiError);
        }
      } catch (failure) {
        if (!isOvertaken()) refuse(failure, showApiError);
      }
    };

    return {
      signIn: (username, password, showApiError = true, isBiometry = false) => {
        if (isBiometry) {
          resetSession();
          change({ error: undefined, loginErrorCode: undefined });
          changeData({ authenticationSuccess: true, unconfirmedUser: undefined });
          logEvent('biometric_auth_result', { context: 'login', status: 'approved' });
          return;
        }
        changeData({ authenticationSuccess: false, unconfirmedUser: undefined });
        change({ error: undefined, signInLoading: true });
        signInByPassword({ username, password }, showApiError);
      },
      openSSOInTarget: async (target) => {
        await signInTarget(target, status);
        changeData({ authenticationSuccess: true });
      },
      resetSuccess: () => changeData({ authenticationSuccess: false }),
      cleanErro: () => change({ error: undefined }),
      setLoginErrorCode: (loginErrorCode) => change({ loginErrorCode }),
      resetUnconfirmedUser: () => changeData({ unconfirmedUser: undefined }),
    };
  }, [client, status]);

  const value = useMemo(() => [state, actions] as const, [state, actions]);
  return <AuthenticationContext value={value}>{children}</AuthenticationContext>;
}

type Credentials = { username: string; password: string };
type Tokens = { access_token: string | null; refresh_token: string | null };

const NOT_STORED =
  'Não foi possível salvar seu acesso no celular. Libere espaço e tente novamente.';

/** Stores a new session, if there is one. */
async function keepTokens(tokens?: Tokens | null): Promise<'kept' | 'missing' | 'not stored'> {
  const { access_token, refresh_token } = tokens ?? {};
  if (!access_token) return 'missing';
  resetSession();
  logMessage('Created external JWT');
  try {
    const mayOpen = await mayOpenByBiometrics(access_token);
    // Offers no biometrics until the refresh token is the new person's, so they never open a wrong account.
    await setItem('viewBiometricLogin', 'false');
    await storeToken(access_token);
    // A sign-out keeps the refresh token, so the last person's token has to be removed here.
    if (refresh_token) await setItem('refreshToken', refresh_token);
    else await removeItem('refreshToken');
    await setItem('viewBiometricLogin', String(mayOpen));
    await setItem(TERMS_STORAGE_KEYS.USER_TERMS, 'true');
    await countPasswordSignIn();
    return (await getItem('token')) ? 'kept' : 'not stored';
  } catch {
    return 'not stored';
  }
}

/** Counts the sign-ins by password. The count decides when the home suggests biometrics. */
async function countPasswordSignIn() {
  const count = Number(await getItem('loginWithPassword')) || 0;
  await setItem('loginWithPassword', String(count + 1));
}

const startingState: AuthState = {
  data: { initialRouteName: 'onboarding', authenticationSuccess: false },
  loading: true,
  signInLoading: false,
};

const doNothing = () => undefined;

const AuthenticationContext = createContext<readonly [AuthState, AuthActions]>([
  startingState,
  {
    signIn: doNothing,
    openSSOInTarget: async () => undefined,
    resetSuccess: doNothing,
    cleanErro: doNothing,
    setLoginErrorCode: doNothing,
    resetUnconfirmedUser: doNothing,
  },
]);
