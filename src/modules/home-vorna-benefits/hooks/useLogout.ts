import { MODULE, ONBOARDING_SCREEN } from '@/modules/routes';
import { useNavigation } from '@/navigation';
import { startOver, useAuthService } from '@/session';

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
