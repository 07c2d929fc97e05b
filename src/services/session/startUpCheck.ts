import { getItem, setItem } from '@/services/storage';
import { readSession, reportExpiry } from './readSession';

export type InitialAuthState = {
  index: 0;
  routes: [{ name: string; params?: { screen: string } }];
};

const TOKEN_EXPIRED = 'tokenExpired';

/** The states with which the navigation can start. */
const InitialAuthStates = {
  default: {
    index: 0,
    routes: [{ name: 'onboarding', params: { screen: 'onboarding/welcome' } }],
  },
  authenticated: { index: 0, routes: [{ name: 'initializing' }] },
  expired: { index: 0, routes: [{ name: TOKEN_EXPIRED }] },
} satisfies Record<string, InitialAuthState>;

type Start = {
  initialState: InitialAuthState;
  initialRouteName?: string;
  error?: string;
};

/** Reads the stored session, and decides which screen opens first. */
export async function checkSession(): Promise<Start> {
  const { session, error } = await readSession();
  if (session !== 'missing') await rememberVisit().catch(() => undefined);

  switch (session) {
    case 'valid':
      return {
        initialState: InitialAuthStates.authenticated,
        initialRouteName: 'initializing',
      };
    case 'expired':
      reportExpiry();
      return { initialState: InitialAuthStates.expired, initialRouteName: TOKEN_EXPIRED };
    default:
      return { initialState: InitialAuthStates.default, error };
  }
}

/** A person with a session has already seen the introduction. */
async function rememberVisit() {
  if (!(await getItem('@viewedOnboarding'))) await setItem('@viewedOnboarding', 'true');
}
