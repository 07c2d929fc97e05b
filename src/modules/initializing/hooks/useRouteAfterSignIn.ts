import { useEffect } from 'react';
import { claimOpeningMessage, takeOpeningTarget } from '@/flows/push-target';
import {
  HOME_VORNA_BENEFITS_SCREEN,
  MODULE,
  ONBOARDING_SCREEN,
  TERMS_VORNA_SCREEN,
} from '@/routes';
import { type Target, useNavigation } from '@/services/navigation';
import { useConsentCheck } from './useConsentCheck';
import { useInitializing } from './useInitializing';

/** As long as the splash needs to play. */
const MINIMUM_DISPLAY = 4200;

/** Runs once for each time that the screen is opened, and ends on exactly one other screen. */
export function useRouteAfterSignIn() {
  const { replace } = useNavigation();
  const { initializeFlow } = useInitializing();
  const { missingConsent } = useConsentCheck();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, with what was known on opening.
  useEffect(() => {
    const shownAt = Date.now();
    let isGone = false;
    let timer: ReturnType<typeof setTimeout> | undefined;

    const leaveTo = (...target: Target) => {
      if (!isGone) replace(...target);
    };
    const leaveAfterSplash = (...target: Target) => {
      const remaining = MINIMUM_DISPLAY - (Date.now() - shownAt);
      timer = setTimeout(() => leaveTo(...target), Math.max(0, remaining));
    };

    const run = async () => {
      claimOpeningMessage();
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
        case 'none':
          return leaveAfterSplash(MODULE.HOME_VORNA_BENEFITS, {
            screen: HOME_VORNA_BENEFITS_SCREEN.HOME_VORNA_BENEFITS_MAIN,
            params: await takeOpeningTarget(),
          });
      }
    };

    run().catch(() => leaveAfterSplash(MODULE.ONBARDING, { screen: ONBOARDING_SCREEN.WELCOME }));
    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, []);
}
