import { MODULE, ONBOARDING_SCREEN } from '@/routes';
import { useNavigation } from '@/services/navigation';
import { startOver, useAuthService } from '@/services/session';

/** Signs the user out and leads to the sign-in screen, whatever the store says. */
export function useLogout() {
  const { reset } = useNavigation();
  const [, { resetSuccess }] = useAuthService();

  return async () => {
    await startOver();
    resetSuccess();
    const onboarding = { name: MODULE.ONBARDING, params: { screen: ONBOARDING_SCREEN.LOGIN } };
    reset({ index: 0, routes: [onboarding] });
  };
}
