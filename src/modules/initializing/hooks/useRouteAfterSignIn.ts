import { useEffect } from 'react';
import {
  HOME_VORNA_BENEFITS_SCREEN,
  type InAppStates,
  MODULE,
  ONBOARDING_SCREEN,
  TERMS_VORNA_SCREEN,
} from '@/modules/routes';
import { useNavigation, useRoute } from '@/navigation';
import { useConsentCheck } from './useConsentCheck';
import { useInitializing } from './useInitializing';

/** As long as the splash needs to play. */
const MINIMUM_DISPLAY = 4200;

/** Runs once for each time that the screen is opened, and ends on exactly one other screen. */
export function useRouteAfterSignIn() {
  const { replace } = useNavigation();
  const { params } = useRoute<InAppStates>();
  const { initializeFlow } = useInitializing();
  const { missingConsent } = useConsentCheck();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, with what was known on opening.
  useEffect(() => {
    const shownAt = Date.now();
    let isGone = false;
    let timer: ReturnType<typeof setTimeout> | undefined;

    const leaveTo = (name: string, target?: object) => {
      if (!isGone) replace(name, target);
    };
    const leaveAfterSplash = (name: string, target?: object) => {
      const remaining = MINIMUM_DISPLAY - (Date.now() - shownAt);
      timer = setTimeout(() => leaveTo(name, target), Math.max(0, remaining));
    };

    const run = async () => {
      const outcome = await initializeFlow();
      switch (outcome.type) {
        case 'several-profiles':
          return leaveTo(MODULE.ONBARDING, { screen: ONBOARDING_SCREEN.CHOOSE_ACCOUNT });
        case 'refused':
          return leaveTo(MODULE.ONBARDING, { screen: ONBOARDING_SCREEN.USER_DENY });
        case 'no-profile':
          return leaveAfterSplash(MODULE.ONBARDING, { screen: ONBOARDING_SCREEN.WELCOME });
      }
      switch (await missingConsent()) {
        case 'facial':
          return leaveAfterSplash(MODULE.TERMS_VORNA, { screen: TERMS_VORNA_SCREEN.TERM_FACIAL });
        case 'terms':
          return leaveAfterSplash(MODULE.TERMS_VORNA, { screen: TERMS_VORNA_SCREEN.TERM_MAIN });
        case 'none': {
          const home = params?.initialInAppStateVorna?.routes[0] ?? defaultHome;
          return leaveAfterSplash(home.name, home.params);
        }
      }
    };

    run().catch(() => leaveAfterSplash(MODULE.ONBARDING, { screen: ONBOARDING_SCREEN.WELCOME }));
    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, []);
}

const defaultHome = {
  name: MODULE.HOME_VORNA_BENEFITS,
  params: { screen: HOME_VORNA_BENEFITS_SCREEN.HOME_VORNA_BENEFITS_MAIN },
};
