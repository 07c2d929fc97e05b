import type { OnboardingParams } from './onboarding/types';
import type { TermsVornaParams } from './terms-vorna/types';

/** How a stack is entered: at its first screen, or at a named one. */
export type StackParams =
  { screen?: string; params?: object; initial?: boolean; path?: string } | undefined;

/** A navigation state as a reset takes it. */
export type NavigationTarget = { name: string; params?: { screen: string; params?: object } };

/** Where a home starts. A push message that opened the app adds what it wants to show. */
export type InAppState = {
  index: 0;
  routes: [
    {
      name: string;
      params: {
        screen: string;
        params?: {
          notification: { uuid: string | undefined };
          custom_navigation: { index: number; routes: NavigationTarget[] };
        };
      };
    },
  ];
};

/** What the entry stacks carry through sign-in: the starting states of the old home and the home. */
export type InAppStates = {
  initialInAppState: InAppState;
  initialInAppStateVorna: InAppState;
};

type EntryParams = (StackParams & Partial<InAppStates>) | undefined;

/** The root stack's routes and what each takes. */
export type RootParams = {
  initializing: EntryParams;
  onboarding: EntryParams;
  showmessage: EntryParams;
  'authorized-network': StackParams;
  home: StackParams;
  'home-vorna-benefits': StackParams;
  'vorna-benefits': StackParams;
  'vorna-benefits-v2': StackParams;
  more: StackParams;
  'terms-vorna': StackParams;
  cards: StackParams;
  notification: StackParams;
  medications: StackParams;
  refund: StackParams;
  profile: StackParams;
  extract: StackParams;
  prescription: StackParams;
  token: StackParams;
  invoice: StackParams;
  partners: StackParams;
  programs: StackParams;
  'pharmacy-navigator': StackParams;
  'net-promoter-score': StackParams;
  incentive: StackParams;
  interceptationLiveness: { beneficiary: object };
  tokenExpired: undefined;
};

export type RootRoute = keyof RootParams;

/** What `navigate` accepts: a root route, or a screen of the stacks that are open. */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends RootParams, OnboardingParams, TermsVornaParams {}
  }
}
