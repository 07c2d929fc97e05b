import { useEffect } from 'react';
import { takeOpeningTarget } from '@/flows/push-target';
import { CONNECTION_ERROR, failureText, useInitializingAccess } from '@/services/connectivity';
import { type Target, useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { useLatest } from '@/services/timing';
import { useConsentCheck } from './useConsentCheck';
import { useInitializing } from './useInitializing';

const UNREADABLE = 'Ooops, não foi possível acessar os dados do seu perfil.';

/** How long the splash's animation takes. */
const MINIMUM_DISPLAY = 4200;

/** Runs once each time the screen opens, and then opens exactly one other screen. */
export function useRouteAfterSignIn() {
  const { replace, reset } = useNavigation();
  const { initializeFlow } = useInitializing();
  const { missingConsent } = useConsentCheck();
  const { addError, removeErrors } = useStatus();
  const isOnline = useLatest(useInitializingAccess().isOnline);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, with the values at the opening
  useEffect(() => {
    // Not the phone's date, which people and the phone itself may change meanwhile.
    const shownAt = performance.now();
    let isGone = false;
    let timer: ReturnType<typeof setTimeout> | undefined;

    const leaveTo = (...target: Target) => {
      if (!isGone) replace(...target);
    };
    const afterSplash = (leave: () => void) => {
      const remaining = MINIMUM_DISPLAY - (performance.now() - shownAt);
      timer = setTimeout(leave, Math.max(0, remaining));
    };
    const leaveAfterSplash = (...target: Target) => afterSplash(() => leaveTo(...target));
    /** Shows the message on the welcome screen, because during the splash people could miss it. */
    const giveUp = (message: string) =>
      afterSplash(() => {
        if (isGone) return;
        // Removes the choice of a profile from the stack, because the next sign-in deletes its profiles.
        const params = { screen: 'onboarding/welcome' } as const;
        reset({ index: 0, routes: [{ name: 'onboarding', params }] });
        removeErrors();
        addError({ message });
      });

    const run = async () => {
      const outcome = await initializeFlow();
      switch (outcome.type) {
        case 'several-profiles':
          return leaveTo('onboarding', { screen: 'onboarding/choose-account' });
        case 'refused':
          return leaveTo('onboarding', { screen: 'onboarding/user-deny' });
        case 'no-profile':
          return giveUp('Não foi possivel encontrar sua empresa!');
      }
      const [missing] = await Promise.all([missingConsent(), outcome.registration]);
      switch (missing) {
        case 'facial':
          return leaveAfterSplash('terms-vorna', { screen: 'terms-vorna/facial' });
        case 'terms':
          return leaveAfterSplash('terms-vorna', { screen: 'terms-vorna/main' });
        case 'none':
          return afterSplash(async () => {
            const params = await takeOpeningTarget(outcome.cardNumber);
            leaveTo('home-vorna-benefits', { screen: 'home-vorna-benefits/main', params });
          });
      }
    };

    run().catch((failure: unknown) => {
      const reason = (failure instanceof Error && failure.cause) || failure;
      giveUp(isOnline.current === false ? CONNECTION_ERROR : failureText(reason, UNREADABLE));
    });
    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, []);
}
