/*
 * Decides which route the app opens with, in two stages: first whether a token is stored, then
 * whether it can be decoded and has not expired. Each stage has its own `try`, so a storage
 * failure and a decoding failure are reported as different events. Both lead to the welcome screen
 * and hand the error text to the caller.
 */
import {
  onLoginFailedDecodedToken,
  onLoginFailedExpiredToken,
  onLoginFailedNoTokenFound,
  onLoginFailedRetrieveToken,
} from '@/analytics';
import { getTokenFromStorage } from '@/identity-provider';
import { MODULE, ONBOARDING_SCREEN } from '@/modules/routes';
import { getItem, setItem } from '@/storage';
import { decodedToken } from './decodedToken';

/**
 * The tuple allows exactly one route, so index 0 always points at it.
 */
export type InitialAuthState = {
  index: 0;
  routes: [{ name: string; params?: { screen: string } }];
};

const TOKEN_EXPIRED = 'tokenExpired';

/** Where the navigation may start. */
export const InitialAuthStates = {
  default: {
    index: 0,
    routes: [{ name: MODULE.ONBARDING, params: { screen: ONBOARDING_SCREEN.WELCOME } }],
  },
  authenticated: { index: 0, routes: [{ name: MODULE.INITIALIZING }] },
  expired: { index: 0, routes: [{ name: TOKEN_EXPIRED }] },
} satisfies Record<string, InitialAuthState>;

/**
 * `error` is set only when reading or decoding failed. A missing or expired token is an ordinary
 * outcome without one.
 */
export type Start = {
  initialState: InitialAuthState;
  initialRouteName?: string;
  error?: string;
};

const screen = 'CheckLogin';

/** Looks at the stored session and says where the app starts. */
export async function checkSession(): Promise<Start> {
  try {
    const token = await getTokenFromStorage();
    const hasSeenOnboarding = await getItem('@viewedOnboarding');
    if (!token) {
      onLoginFailedNoTokenFound({ risk: 'low', message: 'No token present', screen });
      return { initialState: InitialAuthStates.default };
    }
    // Whoever has a token is past the welcome screens, so the mark is added if it is missing.
    if (!hasSeenOnboarding) await setItem('@viewedOnboarding', 'true');
  } catch (failure) {
    const error = textOf(failure);
    const message = `Error retrieving token from storage error: ${error}`;
    onLoginFailedRetrieveToken({ risk: 'medium', message, screen });
    return { initialState: InitialAuthStates.default, error };
  }

  try {
    const { exp } = await decodedToken();
    // `exp` counts seconds and `Date.now()` milliseconds: 1700000000 becomes 1700000000000 before
    // the comparison. A token without `exp` goes on to the authenticated route.
    if (exp !== undefined && exp * 1000 < Date.now()) {
      onLoginFailedExpiredToken({ risk: 'low', message: 'expired token', screen });
      return { initialState: InitialAuthStates.expired, initialRouteName: TOKEN_EXPIRED };
    }
    return {
      initialState: InitialAuthStates.authenticated,
      initialRouteName: MODULE.INITIALIZING,
    };
  } catch (failure) {
    const error = textOf(failure);
    const message = `Error decoding token error: ${error}`;
    onLoginFailedDecodedToken({ risk: 'medium', message, screen });
    return { initialState: InitialAuthStates.default, error };
  }
}

/**
 * Anything can be thrown in JavaScript, so values that are not an `Error` are turned into text.
 */
const textOf = (failure: unknown) => (failure instanceof Error ? failure.message : String(failure));
